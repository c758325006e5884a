import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** Stands for a matchmaker until the service has assigned one. */
export const ServicePicture = withLiteObserverAndTheme(function ServicePicture({theme}) {
  const edge = 13.3 * theme.childX;
  return (
    <Vt7Image source={vt7Images.HireAHalviraMiniHeaderImage} resizeMode="cover" style={{width: edge, height: edge, borderRadius: edge}} />
  );
});
