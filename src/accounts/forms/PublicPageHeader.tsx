import {View} from 'react-native';
import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type Props = {
  /** Already translated. */
  title: string;
  onPress: () => void;
  /** The background. */
  color: string;
};

export const PublicPageHeader = withLiteObserverAndTheme<Props>(function PublicPageHeader({theme, title, onPress, color}) {
  const {unitX, newHvColors} = theme;
  const height = theme.getHvHeaderSize('PUBLIC');
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 108 * unitX, height, backgroundColor: color}}>
      <View style={{width: 19 * unitX}} />
      <ThemedText
        role="heading"
        fontSize={6}
        fontFamily="REGULAR"
        color={newHvColors.PURPLE}
        textAlign="center"
        numberOfLines={1}
        style={{width: 70 * unitX}}
      >
        {title}
      </ThemedText>
      <BackArrowButton onPress={onPress} headerSize={height} color={newHvColors.PURPLE} />
    </FlexBox>
  );
});
