import type {IconName} from '../icons/Icon';
import type {ImageName} from '../pictures/vt7Images';
import type {ButtonSizeName} from '../theme/ThemeData';

export type ButtonType =
  'PRIMARY' | 'SECONDARY' | 'ACTION' | 'ADVANCED_SELECT' | 'PREMIUM' | 'SELECT' | 'SELECT_DEACTIVATE' | 'SOCIAL_MEDIA';

export type ButtonProps = {
  type: ButtonType;
  size?: ButtonSizeName;
  /** A button without it is dead. */
  isEnabled?: boolean;
  isLoading?: boolean;
  onPress?: () => void;
  /** Already translated. */
  text?: string;
  PRIMARY?: {subType?: 'ACCEPT' | 'REJECT'};
  ACTION?: {icon?: IconName | ImageName; iconColor?: string; iconSrc?: 'SVG' | 'IMAGE'};
  ADVANCED_SELECT?: {pickedAnswer?: string; state?: 'ENABLE' | 'SELECTED' | 'DISABLED'; key?: string};
  PREMIUM?: {pickedAnswer?: string; icon?: IconName; state?: 'ENABLE' | 'SELECTED'};
  /** For "SELECT" and "SELECT_DEACTIVATE". */
  SELECT?: {key?: string; isSelected?: boolean};
  SOCIAL?: {subType?: 'FACEBOOK' | 'APPLE'};
};
