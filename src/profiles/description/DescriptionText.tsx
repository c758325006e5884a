import {Text} from 'react-native';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getDescriptionAccordingToPersonalOrPeer, getDescriptionProperties} from './storedDescription';

type Props = {
  userID: number;
  myProfile?: boolean;
  /** "PERSONAL" is about the member, "PEER" about the partner looked for. */
  descriptionType: 'PERSONAL' | 'PEER';
};

/** Of one line, in units of text. */
export const DESCRIPTION_LINE = 6.2;

/** What a member wrote, or where its review stands, in the reading direction of its own language. */
export const DescriptionText = withLiteObserverAndTheme<Props>(function DescriptionText({
  theme,
  userID,
  myProfile = false,
  descriptionType,
}) {
  const stored = getDescriptionAccordingToPersonalOrPeer(myProfile, descriptionType === 'PERSONAL', userID);
  const {description, color, descriptionLanguage} = getDescriptionProperties(
    stored.initialDescription,
    stored.initialLanguage,
    stored.initialStatus,
    myProfile,
  );
  // On the side where its own language begins, whatever the application's.
  const isArabic = descriptionLanguage === 'AR';
  const style = {
    width: 90 * theme.unitX,
    color,
    fontSize: 3.8 * theme.childY,
    fontFamily: theme.getHvFont('REGULAR'),
    lineHeight: theme.getHvLineHeight(DESCRIPTION_LINE),
    textAlign: isArabic ? 'right' : 'left',
    writingDirection: isArabic ? 'rtl' : 'ltr',
  } as const;
  return (
    <Text allowFontScaling={false} numberOfLines={50} style={style}>
      {description}
    </Text>
  );
});
