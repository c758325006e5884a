import type {ComponentType} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import type {RecaptchaCheckProps} from './recaptcha';

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  dialog: {width: 280, padding: 24, gap: 12, borderRadius: 12, backgroundColor: '#ffffff', borderWidth: 1, borderColor: '#8a8a8a'},
  title: {fontSize: 16, color: '#222222', textAlign: 'center'},
  button: {padding: 12, borderRadius: 8, backgroundColor: '#e8e8ee'},
  label: {fontSize: 16, color: '#222222', textAlign: 'center'},
});

/** The service knows no development address, so the developer says how the check ends. */
export const RecaptchaCheck: ComponentType<RecaptchaCheckProps> = ({onVerify, onExpire, onError, size}) => {
  const endings = {
    'I am a person': () => onVerify(`browser-${Date.now()}`),
    'Let it expire': onExpire,
    'Let it fail': onError,
  };
  return (
    <View style={styles.page}>
      <View style={styles.dialog}>
        <Text style={styles.title}>{`reCAPTCHA (${size})`}</Text>
        {Object.entries(endings).map(([label, end]) => (
          <Pressable key={label} role="button" onPress={end} style={styles.button}>
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
};
