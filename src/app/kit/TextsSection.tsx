import {View} from 'react-native';
import {ThemedText} from '../../ui/layout/ThemedText';
import type {FontWeightName} from '../../ui/theme/fonts';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Section} from './Section';

const weights: FontWeightName[] = ['LIGHT', 'REGULAR', 'MEDIUM', 'SEMI-BOLD', 'BOLD'];
const samples = ['Good evening, 1,250 members', 'مساء الخير، 1,250 عضوًا', 'Où êtes-vous né\u00a0? Ça va\u00a0!', 'Görüşürüz, İyi günler'];
const sizes = [3.3, 4.4, 5.5, 6.6, 10];

export const TextsSection = withLiteObserverAndTheme(function TextsSection({theme}) {
  const {childX, newHvColors} = theme;
  return (
    <Section title="Texts">
      {weights.map(weight => (
        <View key={weight} style={{width: 100 * childX}}>
          {[weight, ...samples].map(sample => (
            <ThemedText key={sample} fontSize={4.4} fontFamily={weight} color={newHvColors.NAVY} textAlign="right">
              {sample}
            </ThemedText>
          ))}
        </View>
      ))}
      <View style={{width: 100 * childX}}>
        {sizes.map(size => (
          <ThemedText key={size} fontSize={size} fontFamily="REGULAR" color={newHvColors.PURPLE} textAlign="right" numberOfLines={1}>
            {`Size ${size}: one line, cut where the room ends`}
          </ThemedText>
        ))}
        <ThemedText fontSize={8} fontFamily="MEDIUM" color={newHvColors.PURPLE} textAlign="right" numberOfLines={1}>
          مع نجاح التوفيق في المجموع
        </ThemedText>
        <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.NAVY} textAlign="right" shouldMapArabicChars={false}>
          Digits as written: 0123456789
        </ThemedText>
      </View>
    </Section>
  );
});
