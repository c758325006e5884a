import {toTime} from '../../core/checks';
import {reduce} from '../../core/reduce';

/** One picture as the phone keeps it. */
export type AlbumPictureEntry = {
  imageID: number;
  url: string;
  urlBlurred: string;
  /** "Y" approved, "N" rejected, "P" pending. */
  isAccepted: string;
  /** "active", or "inactive" once it is deleted. */
  status: string;
  dateUploaded: number | string;
};

/** One picture that may be shown, `imageURL` being the clear one only for whoever may see it. */
export type UserImageItem = {
  imageURL: string;
  imageURLUnblurred: string;
  imageID: number;
  dateUploaded: number | string;
  isAccepted: string;
};

type ServerPicture = {
  id?: number;
  pic_resized?: string;
  pic_blurred?: string;
  accepted?: string;
  status?: string;
  date_uploaded?: number | string;
};

const isShowable = ({url}: AlbumPictureEntry) => typeof url === 'string' && url !== '';

const withoutRepeats = (entries: AlbumPictureEntry[]) => {
  const first = new Map<number, AlbumPictureEntry>();
  for (const entry of entries) if (!first.has(entry.imageID)) first.set(entry.imageID, entry);
  return [...first.values()];
};

export const fromServer = (pictures: readonly ServerPicture[]): AlbumPictureEntry[] =>
  withoutRepeats(
    pictures
      .map(picture => ({
        imageID: picture.id ?? -1,
        url: picture.pic_resized ?? '',
        urlBlurred: picture.pic_blurred ?? '',
        isAccepted: picture.accepted ?? '',
        status: picture.status ?? '',
        dateUploaded: picture.date_uploaded ?? '',
      }))
      .filter(isShowable),
  );

export const fromPhone = (kept: Partial<AlbumPictureEntry>[]): AlbumPictureEntry[] =>
  withoutRepeats(
    kept
      .map(entry => ({
        imageID: reduce(() => entry.imageID, -1),
        url: reduce(() => entry.url, ''),
        urlBlurred: reduce(() => entry.urlBlurred, ''),
        isAccepted: reduce(() => entry.isAccepted, ''),
        status: reduce(() => entry.status, ''),
        dateUploaded: reduce(() => entry.dateUploaded, ''),
      }))
      .filter(isShowable),
  );

/** Pictures of the same time stay in the album's order. */
export const newestFirst = <Dated extends {dateUploaded: number | string}>(pictures: Dated[]) =>
  [...pictures].sort((one, other) => toTime(other.dateUploaded) - toTime(one.dateUploaded));
