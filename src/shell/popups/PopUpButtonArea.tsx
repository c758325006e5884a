import type {ReactNode} from 'react';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getModalStore} from './ModalStore';

type Props = {isTwoButtons?: boolean; children: ReactNode};

export const PopUpButtonArea = withLiteObserverAndTheme<Props>(function PopUpButtonArea({theme, isTwoButtons = false, children}) {
  const {childX, childY} = theme;
  const twoButtons = getModalStore().modalAskAgainShowDontShowAgainButton ? 41 : 32;
  return (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{
        width: 80 * childX,
        height: (isTwoButtons ? twoButtons : 13) * childY,
        justifyContent: isTwoButtons ? 'space-between' : 'center',
      }}
    >
      {children}
    </FlexBox>
  );
});

const looks = {
  accept: {type: 'PRIMARY', PRIMARY: {subType: 'ACCEPT'}},
  reject: {type: 'PRIMARY', PRIMARY: {subType: 'REJECT'}},
  secondary: {type: 'SECONDARY'},
} as const;

type ButtonProps = {look: keyof typeof looks; text: string; onPress: () => void};

export const PopUpButton = ({look, text, onPress}: ButtonProps) => (
  <Button {...looks[look]} size="NEW_SMALL" isEnabled isLoading={false} text={text} onPress={onPress} />
);
