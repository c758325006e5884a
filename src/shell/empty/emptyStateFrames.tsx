import type {ReactNode} from 'react';
import {getVerifyEmailStore} from '../../accounts/verification/VerifyEmail';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {ThemeData} from '../../ui/theme/ThemeData';

type GetHeight = (theme: ThemeData) => number;

const getHeaderHeight: GetHeight = theme => theme.getHvHeaderSize('SOCIAL');

const makeFrame = (name: string, getHeight: GetHeight, alignSelf?: 'flex-start') => {
  const Frame = withLiteObserverAndTheme<{children?: ReactNode}>(({theme, children}) => (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{
        width: 108 * theme.unitX,
        height: getHeight(theme),
        justifyContent: 'center',
        backgroundColor: theme.newHvColors.BACKGROUND,
        ...(alignSelf && {alignSelf}),
      }}
    >
      {children}
    </FlexBox>
  ));
  Frame.displayName = name;
  return Frame;
};

export const EmptyStateTabFrame = makeFrame(
  'EmptyStateTabFrame',
  theme => 192 * theme.unitY - getHeaderHeight(theme) - theme.getHvTabHeaderWithMarginSize() - theme.getHvFooterWithMarginSize(),
  'flex-start',
);

export const EmptyStateFooterFrame = makeFrame(
  'EmptyStateFooterFrame',
  theme => 192 * theme.unitY - getHeaderHeight(theme) - theme.getHvFooterWithMarginSize(),
  'flex-start',
);

export const EmptyStateServicesFrame = makeFrame(
  'EmptyStateServicesFrame',
  theme => 192 * theme.unitY - getHeaderHeight(theme) - theme.getHvTabHeaderWithMarginSize(),
);

/** Leaves room for the bar that reminds the member of an e-mail to verify. */
export const EmptyStateFeedFrame = makeFrame(
  'EmptyStateFeedFrame',
  theme => {
    const rows = getVerifyEmailStore().verificationStatus === 'PENDING' ? 177 : 184;
    return rows * theme.unitY - getHeaderHeight(theme) - theme.getHvFooterWithMarginSize();
  },
  'flex-start',
);
