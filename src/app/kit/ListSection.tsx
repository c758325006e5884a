import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Section} from './Section';

const rows = Array.from({length: 1000}, (_, index) => index + 1);

const Row = withLiteObserverAndTheme<{number: number}>(function Row({theme, number}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 96 * childX, height: 16 * childY, justifyContent: 'space-between', backgroundColor: newHvColors.WHITE}}
    >
      <Icon name="ARROW_RIGHT" size={7 * childX} color={newHvColors.GRAY_TEXT} reversed />
      <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.NAVY}>
        {`Row ${number}`}
      </ThemedText>
      <Vt7Image source={vt7Images.NewAvatarFemale} style={{width: 12 * childX, height: 12 * childX}} />
    </FlexBox>
  );
});

const renderRow = ({item}: {item: number}) => <Row number={item} />;
const getKey = (item: number) => String(item);

export const ListSection = withLiteObserverAndTheme(function ListSection({theme}) {
  return (
    <Section title="A list of 1,000 rows">
      <Vt7FlatList
        data={rows}
        renderItem={renderRow}
        keyExtractor={getKey}
        styleOfParent={{width: 100 * theme.childX, height: 120 * theme.childY}}
      />
    </Section>
  );
});
