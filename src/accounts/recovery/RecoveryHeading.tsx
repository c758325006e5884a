import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {FormHeading, type FormHeadingProps} from '../forms/FormHeading';

export const RecoveryHeading = withLiteObserverAndTheme<FormHeadingProps>(function RecoveryHeading({theme, ...texts}) {
  const {childX, childY, unitY} = theme;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 99 * childX, minHeight: 32 * childY, marginBottom: 9 * unitY}}>
      <FormHeading {...texts} />
    </FlexBox>
  );
});
