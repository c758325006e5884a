import {AppTranslations} from '../../i18n/AppTranslations';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {Icon} from '../../ui/icons/Icon';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

const texts = ['HALVIRAS_EMAIL_US_PART_1', 'HALVIRAS_EMAIL_US_PART_2', 'HALVIRAS_EMAIL_US_PART_3'] as const;

/** How an experienced matchmaker applies. */
export const WorkWithUsScreen = withLiteObserverAndTheme(function WorkWithUsScreen({theme}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  return (
    <BackgroundPageFrame>
      <PageHeader title="HALVIRAS_TITLE" />
      <Spacer top={27 * unitY} />
      <Icon name="CONTACT_US_MESSAGES" size={61 * childX} color={newHvColors.PURPLE} reversed={false} />
      <Spacer top={10 * unitY} />
      {texts.map(text => (
        <ThemedText
          key={text}
          fontSize={5.5}
          fontFamily={text === 'HALVIRAS_EMAIL_US_PART_2' ? 'SEMI-BOLD' : 'REGULAR'}
          textAlign="center"
          numberOfLines={4}
          shouldMapArabicChars={text !== 'HALVIRAS_EMAIL_US_PART_2'}
          color={newHvColors.NAVY}
          style={{width: 90 * unitX}}
        >
          {AppTranslations.get(text)}
        </ThemedText>
      ))}
    </BackgroundPageFrame>
  );
});
