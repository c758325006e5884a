import type {FunctionComponent} from 'react';
import {withLiteObserverAndTheme} from '../theme/observers';
import {ActionButton} from './ActionButton';
import {AdvancedSelectButton} from './AdvancedSelectButton';
import {AppleButton} from './AppleButton';
import type {ButtonProps, ButtonType} from './ButtonProps';
import {FacebookButton} from './FacebookButton';
import {PremiumButton} from './PremiumButton';
import {PrimaryButton} from './PrimaryButton';
import {SecondaryButton} from './SecondaryButton';
import {SelectButton, SelectDeactivateButton} from './SelectButton';

export type {ButtonProps, ButtonType};

const SocialMediaButton = (props: ButtonProps) =>
  props.SOCIAL?.subType === 'APPLE' ? <AppleButton {...props} /> : <FacebookButton {...props} />;

const variants: Record<ButtonType, FunctionComponent<ButtonProps>> = {
  PRIMARY: PrimaryButton,
  SECONDARY: SecondaryButton,
  ACTION: ActionButton,
  ADVANCED_SELECT: AdvancedSelectButton,
  PREMIUM: PremiumButton,
  SELECT: SelectButton,
  SELECT_DEACTIVATE: SelectDeactivateButton,
  SOCIAL_MEDIA: SocialMediaButton,
};

export const Button = withLiteObserverAndTheme<ButtonProps>(function Button({theme: _theme, ...props}) {
  const Variant = variants[props.type];
  if (!Variant) return null;
  return <Variant key={props.type === 'ADVANCED_SELECT' ? props.ADVANCED_SELECT?.key : props.SELECT?.key} {...props} />;
});
