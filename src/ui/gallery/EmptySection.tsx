import {Empty, emptyPageNames} from '../Empty';
import {Sample, Section} from './Section';

export const EmptySection = () => (
  <Section title="Empty pages">
    {emptyPageNames.map(page => (
      <Sample key={page} name={page} width={108}>
        <Empty page={page} />
      </Sample>
    ))}
  </Section>
);
