import {Platform, type ViewStyle} from 'react-native';

type ShadowStyle = Required<Pick<ViewStyle, 'shadowColor' | 'shadowOffset' | 'shadowOpacity' | 'shadowRadius' | 'elevation'>>;

const preset = (shadowColor: string, offset: number, shadowOpacity: number, shadowRadius: number, elevation: number): ShadowStyle => ({
  shadowColor,
  shadowOffset: {width: 0, height: offset},
  shadowOpacity,
  shadowRadius,
  elevation,
});

const isAndroid = Platform.OS === 'android';
const button = preset('#000', 1, 0.2, 2, isAndroid ? 2.5 : 5);

const presets = {
  'BUTTON-PREMIUM': preset('#000', 1, 0.22, 2.22, 3),
  'BUTTON-PRIMARY': button,
  'BUTTON-ACTION': button,
  'BUTTON-SECONDARY': button,
  'BUTTON-ADVANCED-SELECT': isAndroid ? preset('rgba(0, 0, 0, 0.4)', 1, 0.1, 1.11, 3) : preset('#000', 1.5, 0.15, 2.62, 4),
  'BUTTON-SELECT': preset('#000', 1, 0.2, 1.41, 2),
  'MIN-HIGH': preset('#000', 1, 0.22, 2.22, 3),
  LOW: preset('#000', 3, 0.29, 4.65, 7),
  MEDIUM: preset('#000', 7, 0.41, 9.11, 14),
  HIGH: preset('#000', 12, 0.58, 16, 24),
  'MIN-LOW': preset('rgba(0, 0, 0, 0.4)', 1, 0.1, 1.11, 3),
};

export type ShadowName = keyof typeof presets | 'none';

export const getShadowStyle = (name: ShadowName | string): ShadowStyle | undefined => (presets as Record<string, ShadowStyle>)[name];
