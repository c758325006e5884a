import {AppTranslations} from '../../i18n/AppTranslations';
import {FlexBox} from '../layout/FlexBox';
import {withLiteObserverAndTheme} from '../theme/observers';
import {Button} from './Button';

type Props = {onSave: () => void; onCancel: () => void; isLoading?: boolean};

/** At the foot of a page on which something is changed. */
export const SaveCancelBar = withLiteObserverAndTheme<Props>(function SaveCancelBar({theme, onSave, onCancel, isLoading = false}) {
  const {unitX, unitY, newHvColors} = theme;
  const bar = {
    position: 'absolute',
    bottom: 0,
    width: 108 * unitX,
    height: 21.5 * unitY,
    paddingHorizontal: 4.4 * unitX,
    justifyContent: 'space-between',
    backgroundColor: newHvColors.WHITE,
  } as const;
  const button = {type: 'PRIMARY', size: 'NEW_MINI', isEnabled: !isLoading, isLoading} as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={bar}>
      <Button {...button} PRIMARY={{subType: 'REJECT'}} text={AppTranslations.get('CANCEL')} onPress={onCancel} />
      <Button {...button} PRIMARY={{subType: 'ACCEPT'}} text={AppTranslations.get('SAVE')} onPress={onSave} />
    </FlexBox>
  );
});
