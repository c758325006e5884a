import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {FlexBox} from '../layout/FlexBox';
import {ThemedText} from '../layout/ThemedText';
import {TouchableBox} from '../layout/TouchableBox';
import {withLiteObserverAndTheme} from '../theme/observers';

/** Asks for the next page of a list. */
export const LoadMoreFooterButton = withLiteObserverAndTheme<{code: TextKey; onPress: () => void}>(function LoadMoreFooterButton({
  theme,
  code,
  onPress,
}) {
  const {unitX, unitY, childX, childY, newHvColors} = theme;
  const pill = {width: 34 * childX, height: 9 * childY, borderRadius: 11 * childX, justifyContent: 'center'} as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: 16 * unitY, justifyContent: 'center'}}>
      <TouchableBox onPress={() => onPress()} style={{...pill, alignItems: 'center', backgroundColor: newHvColors.PINK}}>
        <ThemedText fontSize={3.3} fontFamily="REGULAR" color={newHvColors.WHITE} textAlign="center" numberOfLines={2}>
          {AppTranslations.get(code)}
        </ThemedText>
      </TouchableBox>
    </FlexBox>
  );
});
