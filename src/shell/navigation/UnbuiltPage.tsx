import {AppTranslations} from '../../i18n/AppTranslations';
import {FillView} from '../../ui/layout/FillView';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {PageHeader, type PageHeaderProps} from './PageHeader';

const centred = {justifyContent: 'center', alignItems: 'center'} as const;

/** Stands in for a page whose subsystem isn't built: its header and its name. */
export const UnbuiltPage = withLiteObserverAndTheme<PageHeaderProps>(function UnbuiltPage({theme, ...header}) {
  return (
    <BackgroundPageFrame>
      <PageHeader {...header} />
      <FillView style={centred}>
        <ThemedText fontSize={6} fontFamily="MEDIUM" color={theme.newHvColors.NAVY} textAlign="center">
          {AppTranslations.get(header.title)}
        </ThemedText>
      </FillView>
    </BackgroundPageFrame>
  );
});

export const unbuilt = (header: PageHeaderProps) => {
  const Page = () => <UnbuiltPage {...header} />;
  return () => Page;
};
