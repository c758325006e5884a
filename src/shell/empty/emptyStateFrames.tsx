import type {ReactNode} from 'react';
import type {ViewStyle} from 'react-native';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {ThemeData} from '../../ui/theme/ThemeData';

const makeFrame = (name: string, getPlace: (theme: ThemeData) => ViewStyle) => {
  const Frame = withLiteObserverAndTheme<{children?: ReactNode}>(({theme, children}) => (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{
        width: 108 * theme.unitX,
        justifyContent: 'center',
        backgroundColor: theme.newHvColors.BACKGROUND,
        ...getPlace(theme),
      }}
    >
      {children}
    </FlexBox>
  ));
  Frame.displayName = name;
  return Frame;
};

const getHeightBelowHeader = (theme: ThemeData) => 192 * theme.unitY - theme.getHvHeaderSize('SOCIAL');

export const EmptyStateTabFrame = makeFrame('EmptyStateTabFrame', theme => ({
  alignSelf: 'flex-start',
  height: getHeightBelowHeader(theme) - theme.getHvTabHeaderWithMarginSize() - theme.getHvFooterWithMarginSize(),
}));

export const EmptyStateFooterFrame = makeFrame('EmptyStateFooterFrame', theme => ({
  alignSelf: 'flex-start',
  height: getHeightBelowHeader(theme) - theme.getHvFooterWithMarginSize(),
}));

export const EmptyStateServicesFrame = makeFrame('EmptyStateServicesFrame', theme => ({
  height: getHeightBelowHeader(theme) - theme.getHvTabHeaderWithMarginSize(),
}));

/** Fills the feed's place, which is lower while a bar reminds the member of an e-mail to verify. */
export const EmptyStateFeedFrame = makeFrame('EmptyStateFeedFrame', theme => ({
  alignSelf: 'flex-start',
  height: '100%',
  paddingBottom: theme.getHvFooterWithMarginSize(),
}));
