import {type ComponentType, useState} from 'react';
import {Platform, ScrollView, View} from 'react-native';
import {useFontFiles} from '../../platform/view/fontFiles';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {ThemeProvider, withLiteObserver} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {AlbumSection} from './AlbumSection';
import {ButtonsSection} from './ButtonsSection';
import {ChatSection, MatchmakerChatSection} from './ChatSection';
import {ChoosersSection} from './ChoosersSection';
import {ColorsSection} from './ColorsSection';
import {EmptySection} from './EmptySection';
import {FieldsSection} from './FieldsSection';
import {IconsSection} from './IconsSection';
import {InboxSection} from './InboxSection';
import {KitSwitches} from './KitSwitches';
import {LayoutSection} from './LayoutSection';
import {ListSection} from './ListSection';
import {MotionSection} from './MotionSection';
import {PicturesSection} from './PicturesSection';
import {type ScreenSize, ScreenSizeFrame} from './ScreenSizeFrame';
import {SlidersSection} from './SlidersSection';
import {TextsSection} from './TextsSection';

const sections: Record<string, ComponentType> = {
  colors: ColorsSection,
  texts: TextsSection,
  layout: LayoutSection,
  buttons: ButtonsSection,
  fields: FieldsSection,
  icons: IconsSection,
  pictures: PicturesSection,
  motion: MotionSection,
  empty: EmptySection,
  list: ListSection,
  sliders: SlidersSection,
  choosers: ChoosersSection,
  album: AlbumSection,
  chat: ChatSection,
  matchmakerChat: MatchmakerChatSection,
  inbox: InboxSection,
};

/** `?kit=icons` shows that section alone. */
const readAskedSection = () => (Platform.OS === 'web' ? (new URLSearchParams(window.location.search).get('kit') ?? '') : '');

/** Everything that screens are made of, on one page, for those who build them. */
export const KitPage = withLiteObserver(function KitPage() {
  const areFontsReady = useFontFiles();
  const [size, setSize] = useState<ScreenSize>();
  if (!areFontsReady) return null;
  if (size) return <ScreenSizeFrame size={size} onClose={() => setSize(undefined)} />;

  const asked = sections[readAskedSection()];
  const shown = asked ? [asked] : Object.values(sections);
  return (
    <ThemeProvider themeValue={getTheme().getThemeData}>
      <BackgroundPageFrame>
        <KitSwitches onPickSize={setSize} />
        <ScrollView style={{alignSelf: 'stretch'}}>
          {shown.map((Section, index) => (
            <View key={index}>
              <Section />
            </View>
          ))}
        </ScrollView>
      </BackgroundPageFrame>
    </ThemeProvider>
  );
});
