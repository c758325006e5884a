import {Empty, emptyPageNames} from '../../shell/empty/Empty';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Sample, Section} from './Section';

export const EmptySection = withLiteObserverAndTheme(function EmptySection({theme}) {
  const screenWidth = (108 * theme.unitX) / theme.childX;
  return (
    <Section title="Empty pages">
      {emptyPageNames.map(page => (
        <Sample key={page} name={page} width={screenWidth}>
          <Empty page={page} />
        </Sample>
      ))}
    </Section>
  );
});
