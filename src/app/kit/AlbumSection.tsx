import {useState} from 'react';
import type {PictureError} from '../../platform/media/PictureError';
import {type CutPicture, picturePicker} from '../../platform/media/picturePicker';
import {getCutPage} from '../../shell/permissions/pickPicture';
import {Button} from '../../ui/buttons/Button';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {ZoomablePager} from '../../ui/pictures/ZoomablePager';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Section} from './Section';

const memberPicture = {width: 500, height: 500};
const chatPicture = {width: 300, height: 400};

const first = [vt7Images.NewAvatarFemale, vt7Images.NewAvatarMale, vt7Images.AyaImage];

/** Chosen pictures join the album. */
export const AlbumSection = withLiteObserverAndTheme(function AlbumSection({theme}) {
  const [pictures, setPictures] = useState(first.map((source, index) => ({key: `${index}`, source})));
  const [shown, setShown] = useState(0);
  const [outcome, setOutcome] = useState('nothing chosen');
  const size = {width: 100 * theme.childX, height: 100 * theme.childX};

  const add = async (choice: Promise<CutPicture | undefined>) => {
    try {
      const picture = await choice;
      setOutcome(picture ? 'chosen' : 'backed out');
      if (picture) setPictures(before => [{key: `${before.length} chosen`, source: {uri: picture.path}}, ...before]);
    } catch (error) {
      setOutcome((error as PictureError).problem);
    }
  };
  const choices = {
    'Picture for a profile': () => picturePicker.chooseFromGallery(getCutPage(memberPicture)),
    'Picture for a chat': () => picturePicker.chooseFromGallery(getCutPage(chatPicture)),
    Camera: () => picturePicker.takeWithCamera(getCutPage(memberPicture)),
  };
  return (
    <Section title="Album">
      <ZoomablePager
        data={pictures}
        keyExtractor={({key}) => key}
        size={size}
        onShow={setShown}
        renderPicture={({source}) => <Vt7Image source={source} resizeMode="contain" style={size} />}
      />
      <ThemedText fontSize={4.4} fontFamily="REGULAR" color={theme.newHvColors.NAVY}>
        {`Picture ${shown + 1} of ${pictures.length}; ${outcome}`}
      </ThemedText>
      {Object.entries(choices).map(([text, choose]) => (
        <Button key={text} type="PRIMARY" size="NEW_LARGE" isEnabled text={text} onPress={() => add(choose())} />
      ))}
      <Button
        type="SECONDARY"
        size="NEW_LARGE"
        isEnabled
        text="Delete the shown picture"
        onPress={() => setPictures(before => before.filter((_picture, index) => index !== shown))}
      />
    </Section>
  );
});
