import type {ViewStyle} from 'react-native';
import type {ThemeData} from '../../ui/theme/ThemeData';

type PictureStyle = Pick<ViewStyle, 'width' | 'height' | 'borderRadius' | 'borderTopLeftRadius' | 'borderTopRightRadius'>;
export type AvatarStyle = {imageContainer: ViewStyle; image: PictureStyle};

const circle = (edge: number): PictureStyle => ({width: edge, height: edge, borderRadius: edge});
const alike = (style: PictureStyle, place?: ViewStyle): AvatarStyle => ({imageContainer: {...style, ...place}, image: style});
const topCorners = (radius: number) => ({borderTopLeftRadius: radius, borderTopRightRadius: radius});

/** Where a picture is shown decides its size and shape. A wide frame gives an avatar, which isn't a photo, less width. */
const styles = {
  FULL_PICTURE: ({childX, childY}) => ({
    imageContainer: {width: 108 * childX, height: 108 * childY},
    image: {width: 90 * childX, height: 108 * childY},
  }),
  PERSONAL: ({unitX, unitY}, isPhoto) => ({
    imageContainer: {width: 108 * unitX, height: 86 * unitY},
    image: {width: (isPhoto ? 108 : 78) * unitX, height: 86 * unitY},
  }),
  MINI_PROFILE: ({unitX, unitY}, isPhoto) => ({
    imageContainer: {width: 98 * unitX, height: 50 * unitY, ...topCorners(6.5 * unitY)},
    image: {width: (isPhoto ? 98 : 60) * unitX, height: 50 * unitY, ...topCorners(6.5 * unitX)},
  }),
  HEADER: ({unitX}) => alike(circle(13 * unitX)),
  SOCIAL_HEADER: ({unitX}) => alike(circle(10 * unitX)),
  USER_INBOX_NEW: ({unitX}) => alike(circle(16.6 * unitX), {marginVertical: -6 * unitX}),
  USER_INBOX_SIDED: ({childX}) => alike(circle(13.3 * childX)),
  HALVIRAS_INBOX: ({childX, unitX, unitY}) =>
    alike(circle(9.4 * childX), {position: 'absolute', right: 3.8 * unitX, top: -1.8 * unitY, zIndex: 100}),
  HALVIRAS_CHAT_HEADER: ({unitX}) => alike(circle(9.4 * unitX), {position: 'absolute', right: 4.5 * unitX, top: -3 * unitX, zIndex: 100}),
  HALVIRAS_CHAT_MSG_AVATAR: ({unitX}) => alike(circle(9 * unitX)),
  NOTIFICATION_FAVORITE: ({unitX}) => alike({...circle(13 * unitX), borderRadius: 6 * unitX}),
  VIEWERS: ({unitX}) => ({
    imageContainer: {width: 48 * unitX, height: 48 * unitX, ...topCorners(3.3 * unitX)},
    image: {width: 48 * unitX, height: 48 * unitX},
  }),
  VIEWERS_PENDING: ({unitX}, isPhoto) => ({
    imageContainer: {width: 48 * unitX, height: 42 * unitX, ...topCorners(2.2 * unitX)},
    image: {width: (isPhoto ? 48 : 42) * unitX, height: 42 * unitX, ...topCorners(2.2 * unitX)},
  }),
} satisfies Record<string, (theme: ThemeData, isPhoto: boolean) => AvatarStyle>;

export type PictureType = keyof typeof styles;

export const getAvatarStyle = (type: PictureType, theme: ThemeData, isPhoto: boolean): AvatarStyle => styles[type](theme, isPhoto);
