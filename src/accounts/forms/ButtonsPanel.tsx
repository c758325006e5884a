import type {ReactNode} from 'react';
import {Spacer} from '../../ui/layout/Spacer';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {LegalFooter} from './LegalFooter';

type Props = {hasFooter?: boolean; children: ReactNode};

/** The white foot of a form: it slides in, and stays above the keyboard. */
export const ButtonsPanel = withLiteObserverAndTheme<Props>(function ButtonsPanel({theme, hasFooter = true, children}) {
  const {unitX, unitY, newHvColors} = theme;
  const panel = {
    width: 108 * unitX,
    height: 31.5 * unitY,
    backgroundColor: newHvColors.WHITE,
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
  return (
    <AnimatedBox type="INTERPOLATE_VERTICAL" duration={200} iterations={1} avoidKeyboard style={panel}>
      {children}
      {hasFooter && (
        <>
          <Spacer top={4.4 * unitY} />
          <LegalFooter contactOrPrivacy="CONTACT" />
        </>
      )}
    </AnimatedBox>
  );
});
