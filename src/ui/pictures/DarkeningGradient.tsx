import {Platform, type StyleProp, View, type ViewStyle} from 'react-native';
import {withLiteObserverAndTheme} from '../theme/observers';

const property = Platform.OS === 'web' ? 'backgroundImage' : 'experimental_backgroundImage';

/** Lies over a picture so that white text can be read on its lower part. Lets touches through. */
export const DarkeningGradient = withLiteObserverAndTheme<{style?: StyleProp<ViewStyle>}>(function DarkeningGradient({theme, style}) {
  const shade = {[property]: `linear-gradient(to bottom, ${theme.newHvColors.GRADIENT.BLACK.join(', ')})`};
  return <View style={[{position: 'absolute', pointerEvents: 'none'}, shade, style]} />;
});
