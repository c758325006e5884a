import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {withLiteObserverAndTheme} from '../theme/observers';
import {iconDrawings} from './iconDrawings';
import type {IconName} from './iconNames';

export type {IconName};

const partners: Partial<Record<IconName, IconName>> = {
  ARROW_LEFT: 'ARROW_RIGHT',
  ARROW_RIGHT: 'ARROW_LEFT',
  MENU: 'MENU_RIGHT',
  MENU_RIGHT: 'MENU',
};

export const reverseIcon = (name: IconName): IconName => partners[name] ?? name;

/** The drawing of that name, or nothing when there is none. */
export const getIcon = (name: IconName | '', size: number, color: string) => {
  if (!Object.hasOwn(iconDrawings, name)) return undefined;
  const Drawing = iconDrawings[name as IconName];
  return <Drawing color={color} width={size} height={size} />;
};

type Props = {
  name: IconName | '';
  /** The edge of the square that the drawing fills, in layout pixels. */
  size: number;
  color: string;
  /** Asks for the partner facing the other way while the application reads right to left. */
  reversed: boolean;
};

export const Icon = withLiteObserverAndTheme<Props>(function Icon({name, size, color, reversed}) {
  const isTurned = reversed && name !== '' && getAppLanguageStore().appDirection === 'RTL';
  return getIcon(isTurned ? reverseIcon(name) : name, size, color) ?? null;
});
