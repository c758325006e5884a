import type {FunctionComponent, ReactNode} from 'react';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getGlobalStore} from '../GlobalStore';
import {EmptyStateBody, EmptyStateBodyWithActionButton, EmptyStateBodyWithPrimaryButton, EmptyStateBodyWithRetry} from './EmptyStateBody';
import {type OnPress, openMainTab} from './emptyStateButtons';
import {EmptyStateFeedFrame, EmptyStateFooterFrame, EmptyStateServicesFrame, EmptyStateTabFrame} from './emptyStateFrames';

const homeButton = {emptyButtonIcon: 'HOME', iconSrc: 'SVG', pageName: 'USER_PROFILES', redirectToPage: 'mainSearchTab'} as const;

type EmptyPage = {Frame: FunctionComponent<{children?: ReactNode}>; body: ReactNode | ((onPress?: OnPress) => ReactNode)};

const pages = {
  INBOX_SIDED: {
    Frame: EmptyStateTabFrame,
    body: (
      <EmptyStateBodyWithActionButton
        icon="EMPTY_INBOX_SIDED"
        title="INBOX_SIDED_NO_CONVERSATIONS_TITLE"
        subTitle="INBOX_SIDED_NO_CONVERSATIONS_BODY"
        {...homeButton}
      />
    ),
  },
  INBOX_NEW: {
    Frame: EmptyStateTabFrame,
    body: (
      <EmptyStateBodyWithActionButton
        icon="EMPTY_INBOX_NEW"
        title="INBOX_NEW_NO_MESSAGES_TITLE"
        subTitle="INBOX_NEW_NO_CONVERSATIONS_TITLE"
        {...homeButton}
      />
    ),
  },
  VIEWER: {
    Frame: EmptyStateTabFrame,
    body: <EmptyStateBody icon="EMPTY_VIEWER" title="VIEWER_TUTORIAL_CENTER_PART_TITLE" subTitle="VIEWER_TUTORIAL_CENTER_PART" />,
  },
  NOTIFICATION: {
    Frame: EmptyStateTabFrame,
    body: <EmptyStateBody icon="EMPTY_BELL" title="NO_NOTIFICATIONS_TITLE" subTitle="NOTIFICATION_TUTORIAL_CENTER_PART" />,
  },
  MATCHES: {
    Frame: EmptyStateTabFrame,
    body: <EmptyStateBody icon="EMPTY_REVEAL" title="MATCH_TUTORIAL_CENTER_PART_TITLE" subTitle="MATCH_TUTORIAL_CENTER_PART" />,
  },
  NO_MATCHES: {
    Frame: EmptyStateFeedFrame,
    body: onPress => (
      <EmptyStateBodyWithPrimaryButton
        icon="EMPTY_MATCHES"
        title="NO_MATCHES_FOUND_BODY"
        subTitle="NO_MATCHES_FOUND"
        pageName="PREFERENCES"
        onPress={onPress}
      />
    ),
  },
  FAVORITES: {
    Frame: EmptyStateFooterFrame,
    body: <EmptyStateBodyWithActionButton icon="EMPTY_FAVORITE" title="NO_FAVORITES_TITLE" subTitle="NO_FAVORITE" {...homeButton} />,
  },
  HALVIRAS_INBOX: {
    Frame: EmptyStateTabFrame,
    body: (
      <EmptyStateBodyWithPrimaryButton
        icon="EMPTY_HALVIRAS_CONVERSATIONS"
        title="NO_HALVIRA_CHATS_TITLE"
        subTitle="NO_HALVIRA_CHATS"
        pageName="HIRE_A_HALVIRA"
        onPress={() => openMainTab('halvirasServices')}
      />
    ),
  },
  HALVIRAS_SERVICES: {
    Frame: EmptyStateServicesFrame,
    body: <EmptyStateBody icon="EMPTY_HALVIRAS" title="COMING_SOON" subTitle="" />,
  },
} satisfies Record<string, EmptyPage>;

export type EmptyPageName = keyof typeof pages;
export const emptyPageNames = Object.keys(pages) as EmptyPageName[];

type Props = {
  page: EmptyPageName;
  /** Given where the server didn't answer: whether there is something to show isn't known. */
  onRetry?: OnPress;
  /** What the button of "NO_MATCHES" does. */
  onPress?: OnPress;
};

/** What a list or page shows when it has nothing to show. */
export const Empty = withLiteObserverAndTheme<Props>(function Empty({page, onRetry, onPress}) {
  if (page === 'NO_MATCHES' && getGlobalStore().isAppLoading) return null;
  const {Frame, body}: EmptyPage = pages[page];
  const content = typeof body === 'function' ? body(onPress) : body;
  return <Frame>{onRetry ? <EmptyStateBodyWithRetry onRetry={onRetry} /> : content}</Frame>;
});
