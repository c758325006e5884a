import {View} from 'react-native';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

const centred = {justifyContent: 'center', alignItems: 'center'} as const;

export const HeaderTitleText = withLiteObserverAndTheme<{title: TextKey}>(function HeaderTitleText({theme, title}) {
  return (
    <View style={[centred, {height: theme.getHvHeaderSize('SOCIAL'), maxWidth: 70 * theme.unitX}]}>
      <ThemedText
        role="heading"
        numberOfLines={1}
        fontSize={5.5}
        fontFamily="REGULAR"
        color={theme.newHvColors.PURPLE}
        textAlign="center"
        style={{textAlignVertical: 'center'}}
      >
        {AppTranslations.get(title)}
      </ThemedText>
    </View>
  );
});

/** Says who is reported, once the name is known. */
const ReportHeaderTitle = withLiteObserverAndTheme<{userID: number}>(function ReportHeaderTitle({theme, userID}) {
  return (
    <View style={[centred, {height: theme.getHvHeaderSize('SOCIAL')}]}>
      <ThemedText role="heading" numberOfLines={2} fontSize={5.5} fontFamily="REGULAR" color={theme.newHvColors.PURPLE} textAlign="center">
        {`${AppTranslations.get('REPORT_A_PROBLEM')}\n${getPeerStore(userID).peerUsername}`}
      </ThemedText>
    </View>
  );
});

export const PageHeaderTitle = ({page, userID, title}: {page: string; userID: number; title: TextKey}) =>
  page === 'report' ? <ReportHeaderTitle userID={userID} /> : <HeaderTitleText title={title} />;
