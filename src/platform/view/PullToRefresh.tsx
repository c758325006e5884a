import type {FunctionComponent} from 'react';
import {RefreshControl} from 'react-native';

type Props = {onRefresh: () => unknown};

/** For the `refreshControl` of a list, which hands over the rest. The page shows by other means that it loads. */
export const PullToRefresh: FunctionComponent<Props> = ({onRefresh, ...rest}) => (
  <RefreshControl {...rest} refreshing={false} onRefresh={() => void onRefresh()} />
);
