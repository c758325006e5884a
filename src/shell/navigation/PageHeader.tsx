import type {ReactNode} from 'react';
import {View, type ViewStyle} from 'react-native';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {HeaderBackButton} from './HeaderBackButton';

type TitleProps = {title: TextKey; secondLine?: string};

const PageHeaderTitle = withLiteObserverAndTheme<TitleProps>(function PageHeaderTitle({theme, title, secondLine}) {
  const hasSecondLine = secondLine !== undefined;
  const text = AppTranslations.get(title);
  return (
    <View
      style={{
        justifyContent: 'center',
        alignItems: 'center',
        height: theme.getHvHeaderSize('SOCIAL'),
        maxWidth: hasSecondLine ? undefined : 70 * theme.unitX,
      }}
    >
      <ThemedText
        role="heading"
        numberOfLines={hasSecondLine ? 2 : 1}
        fontSize={5.5}
        fontFamily="REGULAR"
        color={theme.newHvColors.PURPLE}
        textAlign="center"
        style={{textAlignVertical: 'center'}}
      >
        {hasSecondLine ? `${text}\n${secondLine}` : text}
      </ThemedText>
    </View>
  );
});

/** Keeps the title in the middle. */
const EmptyHeaderSlot = withLiteObserverAndTheme(function EmptyHeaderSlot({theme}) {
  return <View style={{width: 19 * theme.childX, height: theme.getHvHeaderSize('SOCIAL')}} />;
});

export type PageHeaderProps = TitleProps & {
  /** The way back, unless the page puts something else there, or nothing. */
  leftButtons?: ReactNode;
  rightButtons?: ReactNode;
  /** Whether the row turns round with the language. */
  isDynamic?: boolean;
};

export const PageHeader = withLiteObserverAndTheme<PageHeaderProps>(function PageHeader({
  theme,
  title,
  secondLine,
  leftButtons = <HeaderBackButton />,
  rightButtons,
  isDynamic = true,
}) {
  const row: ViewStyle = {
    width: 108 * theme.unitX,
    height: theme.getHvHeaderSize('SOCIAL'),
    justifyContent: 'space-between',
    backgroundColor: theme.newHvColors.WHITE,
    zIndex: 1,
  };
  const left = leftButtons ?? <EmptyHeaderSlot />;
  const middle = <PageHeaderTitle title={title} secondLine={secondLine} />;
  const right = rightButtons ?? <EmptyHeaderSlot />;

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
