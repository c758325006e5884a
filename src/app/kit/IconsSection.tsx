import {Icon} from '../../ui/icons/Icon';
import {iconNames} from '../../ui/icons/iconNames';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Sample, Section} from './Section';

/** The names from here on are drawn as large pictures. */
const FIRST_LARGE = iconNames.indexOf('HALVIRA');

export const IconsSection = withLiteObserverAndTheme(function IconsSection({theme}) {
  const {childX, newHvColors} = theme;
  return (
    <>
      <Section title="Icons">
        {iconNames.slice(0, FIRST_LARGE).map(name => (
          <Sample key={name} name={name} width={24}>
            <Icon name={name} size={9 * childX} color={newHvColors.PURPLE} reversed />
          </Sample>
        ))}
      </Section>
      <Section title="Vector pictures">
        {iconNames.slice(FIRST_LARGE).map(name => (
          <Sample key={name} name={name} width={50}>
            <Icon name={name} size={48 * childX} color={newHvColors.PURPLE} reversed={false} />
          </Sample>
        ))}
      </Section>
    </>
  );
});
