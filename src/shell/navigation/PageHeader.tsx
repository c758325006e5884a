import {View, type ViewStyle} from 'react-native';
import type {TextKey} from '../../i18n/AppTranslations';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {type LeftButtons, PageHeaderLeftButtons} from './PageHeaderLeftButtons';
import {PageHeaderRightButtons, type RightButtons} from './PageHeaderRightButtons';
import {PageHeaderTitle} from './PageHeaderTitle';

export type PageHeaderProps = {
  page: string;
  /** The report page has a title of its own. */
  title: TextKey;
  /** The reported member. */
  userID?: number;
  userUUID?: string;
  leftButtons?: LeftButtons;
  rightButtons?: RightButtons;
  /** Whether the row turns round with the language. */
  isDynamic?: boolean;
};

export const PageHeader = withLiteObserverAndTheme<PageHeaderProps>(function PageHeader({
  theme,
  page,
  title,
  userID = -1,
  leftButtons = 'backButton',
  rightButtons = '',
  isDynamic = true,
}) {
  const row: ViewStyle = {
    width: 108 * theme.unitX,
    height: theme.getHvHeaderSize('SOCIAL'),
    justifyContent: 'space-between',
    backgroundColor: theme.newHvColors.WHITE,
    zIndex: 1,
  };
  const left = <PageHeaderLeftButtons leftButtons={leftButtons} />;
  const middle = <PageHeaderTitle page={page} userID={userID} title={title} />;
  const right = <PageHeaderRightButtons rightButtons={rightButtons} />;

  if (!isDynamic) {
    return (
      <View style={[row, {flexDirection: 'row', alignItems: 'center'}]}>
        {left}
        {middle}
        {right}
      </View>
    );
  }
  return (
    <FlexBox fDirection="row" fAlign="center" style={row}>
      {right}
      {middle}
      {left}
    </FlexBox>
  );
});
