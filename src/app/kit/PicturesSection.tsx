import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {type ImageName, vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {Sample, Section} from './Section';

export const PicturesSection = withLiteObserverAndTheme(function PicturesSection({theme}) {
  const edge = 22 * theme.childX;
  // The verse is written for the welcome page, on that page's own colour.
  const verseGround = theme.newHvColors[getTheme().appTheme === 'DARK' ? 'PURPLE' : 'LIGHT_PURPLE'];
  return (
    <Section title="Pictures">
      {(Object.keys(vt7Images) as ImageName[]).map(name => (
        <Sample key={name} name={name}>
          <Vt7Image
            source={vt7Images[name]}
            resizeMode="contain"
            style={{width: edge, height: edge, backgroundColor: name === 'AyaImage' ? verseGround : undefined}}
          />
        </Sample>
      ))}
    </Section>
  );
});
