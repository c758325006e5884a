import {Vt7Image} from '../pictures/Vt7Image';
import {type ImageName, vt7Images} from '../pictures/vt7Images';
import {withLiteObserverAndTheme} from '../theme/observers';
import {Sample, Section} from './Section';

export const PicturesSection = withLiteObserverAndTheme(function PicturesSection({theme}) {
  const edge = 22 * theme.childX;
  return (
    <Section title="Pictures">
      {(Object.keys(vt7Images) as ImageName[]).map(name => (
        <Sample key={name} name={name}>
          <Vt7Image source={vt7Images[name]} resizeMode="contain" style={{width: edge, height: edge}} />
        </Sample>
      ))}
    </Section>
  );
});
