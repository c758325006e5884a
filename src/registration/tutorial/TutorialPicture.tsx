import {View} from 'react-native';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {ThemeData} from '../../ui/theme/ThemeData';

/** Stands behind the sheet with the words, which hides its lower part. On a low screen it is smaller, so that it ends beneath the top bar. */
const getFigureStyle = ({unitY, childX, childY}: ThemeData) => {
  const scale = Math.min(1, (79 * unitY - 10 * childY) / (86 * childY));
  return {width: 110 * childX * scale, height: 120 * childY * scale, marginBottom: -34 * childY * scale};
};

const Disc = withLiteObserverAndTheme(function Disc({theme}) {
  const {childX, childY, newHvColors} = theme;
  const size = {width: 60 * childX, height: 60 * childY};
  return (
    <>
      <Spacer top={10 * childY} />
      <View style={{...size, borderRadius: 30 * childX, backgroundColor: newHvColors.GREEN, overflow: 'hidden'}}>
        <Vt7Image source={vt7Images.TutorialTwo} style={size} />
      </View>
    </>
  );
});

const Picture = withLiteObserverAndTheme<{page: number}>(function Picture({theme, page}) {
  if (page === 2) return <Disc />;
  if (page === 3) {
    const size = {width: 95 * theme.unitX, height: 60 * theme.unitY};
    return <Vt7Image source={vt7Images.TutorialThree} resizeMode="contain" style={size} />;
  }
  const source = page === 1 ? vt7Images.TutorialOne : vt7Images.TutorialFour;
  return <Vt7Image source={source} resizeMode="contain" style={getFigureStyle(theme)} />;
});

export const TutorialPicture = withLiteObserverAndTheme<{page: number}>(function TutorialPicture({theme, page}) {
  const {unitX, unitY} = theme;
  const area = {width: 108 * unitX, height: 85 * unitY, justifyContent: page === 2 ? 'center' : 'flex-end'} as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={area}>
      <Picture page={page} />
    </FlexBox>
  );
});
