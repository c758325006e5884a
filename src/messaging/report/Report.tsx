import {useEffect} from 'react';
import {ActivityIndicator, View} from 'react-native';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {CommentField} from '../../ui/fields/CommentField';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {WhitePageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {getRowDirection} from '../../ui/theme/direction';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getReportStore, type Reason} from './ReportStore';

type Props = {userID: number};

const columns: {reason: Reason; label: TextKey}[][] = [
  [
    {reason: 'option4', label: 'BAD_PICTURE'},
    {reason: 'option5', label: 'OTHER_REASONS'},
  ],
  [
    {reason: 'option1', label: 'BAD_WORDS'},
    {reason: 'option2', label: 'FAKE_ACCOUNT'},
    {reason: 'option3', label: 'IMPERSONATE'},
  ],
];

const ReportIntroRow = withLiteObserverAndTheme(function ReportIntroRow({theme}) {
  const {unitX, unitY, childX, childY, newHvColors, getHvHeaderSize} = theme;
  const height = 54 * unitY - getHvHeaderSize('SOCIAL');
  return (
    <FlexBox fDirection="row" fAlign="flex-end" style={{width: 108 * unitX, height, justifyContent: 'center'}}>
      <View style={{width: 60 * childX, height: 35 * childY, justifyContent: 'center'}}>
        <ThemedText fontSize={3.6} fontFamily="LIGHT" color={newHvColors.NAVY} textAlign="center" numberOfLines={7}>
          {AppTranslations.get('REPORT_BUBBLE')}
        </ThemedText>
      </View>
      <Vt7Image source={vt7Images.HalviraPolice} resizeMode="contain" style={{width: 32 * childX, height: 32 * childY}} />
    </FlexBox>
  );
});

/** Keeps its place when there is nothing to say, so that the form doesn't move. */
const ReportFieldError = withLiteObserverAndTheme<{code: TextKey; isShown: boolean}>(function ReportFieldError({theme, code, isShown}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 108 * unitX, height: 11 * unitY, justifyContent: 'center'}}>
      {isShown && (
        <ThemedText
          fontSize={3}
          fontFamily="LIGHT"
          color={newHvColors.PINK}
          textAlign="center"
          numberOfLines={2}
          style={{width: 85 * childX}}
        >
          {AppTranslations.get(code)}
        </ThemedText>
      )}
    </FlexBox>
  );
});

const ReportReasonChip = withLiteObserverAndTheme<Props & {reason: Reason; label: TextKey}>(function ReportReasonChip({
  theme,
  userID,
  reason,
  label,
}) {
  const {childX, childY, newHvColors} = theme;
  const {reasons, reportReasonError, setReasons} = getReportStore(userID);
  const isChosen = reasons[reason] === '1';
  return (
    <TouchableBox
      onPress={() => setReasons(reason)}
      accessibilityState={{selected: isChosen}}
      style={{
        width: 41 * childX,
        height: 13 * childY,
        justifyContent: 'center',
        alignItems: 'center',
        borderRadius: 3.3 * childX,
        borderWidth: (isChosen ? 0.55 : 0.27) * childX,
        borderColor: reportReasonError ? newHvColors.PINK : newHvColors.PURPLE,
        backgroundColor: isChosen ? newHvColors.LIGHT_PURPLE : newHvColors.WHITE,
      }}
    >
      <ThemedText
        fontSize={3.6}
        fontFamily="LIGHT"
        color={isChosen ? newHvColors.PURPLE : newHvColors.NAVY}
        textAlign="center"
        numberOfLines={2}
        style={{maxWidth: 39 * childX}}
      >
        {AppTranslations.get(label)}
      </ThemedText>
    </TouchableBox>
  );
});

const ReportReasonsGrid = withLiteObserverAndTheme<Props>(function ReportReasonsGrid({theme, userID}) {
  const {childX, childY} = theme;
  return (
    <FlexBox fDirection="row" fAlign="flex-start" style={{width: 85 * childX, height: 47 * childY, justifyContent: 'space-between'}}>
      {columns.map(column => (
        <View key={column[0]?.reason} style={{gap: 4 * childY}}>
          {column.map(({reason, label}) => (
            <ReportReasonChip key={reason} userID={userID} reason={reason} label={label} />
          ))}
        </View>
      ))}
    </FlexBox>
  );
});

const ReportSubmitButton = withLiteObserverAndTheme<Props>(function ReportSubmitButton({theme, userID}) {
  const {childX, childY, newHvColors} = theme;
  const {isLoading, isSubmitButtonDisabled, submitReport} = getReportStore(userID);
  return (
    <TouchableBox
      disabled={isSubmitButtonDisabled}
      onPress={() => void submitReport()}
      accessibilityState={{busy: isLoading}}
      style={{
        flexDirection: getRowDirection(),
        justifyContent: 'center',
        alignItems: 'center',
        gap: 2 * childX,
        width: 85 * childX,
        height: 14 * childY,
        borderRadius: 3.3 * childX,
        backgroundColor: newHvColors.GREEN,
      }}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={newHvColors.WHITE} />
      ) : (
        <Icon name="MESSAGES" size={7 * childX} color={newHvColors.WHITE} reversed={false} />
      )}
      <ThemedText fontSize={5} fontFamily="BOLD" color={newHvColors.WHITE} textAlign="center" numberOfLines={1}>
        {AppTranslations.get('SUBMIT_REPORT')}
      </ThemedText>
    </TouchableBox>
  );
});

const ReportForm = withLiteObserver<Props>(function ReportForm({userID}) {
  const {description, setDescription, reportReasonError, reportDescriptionError} = getReportStore(userID);
  return (
    <>
      <ReportFieldError code="INVALID_REASONS" isShown={reportReasonError} />
      <ReportReasonsGrid userID={userID} />
      <ReportFieldError code="INVALID_REPORT_DESCRIPTION" isShown={reportDescriptionError} />
      <CommentField value={description} onChangeText={setDescription} size={{width: 85, height: 45}} hasError={reportDescriptionError} />
    </>
  );
});

export const Report = withLiteObserverAndTheme<{route: {params: {userID: number; userUUID: string}}}>(function Report({theme, route}) {
  const {userID} = route.params;
  const {unitX, unitY, childX, newHvColors} = theme;
  useEffect(() => getReportStore(userID).startForm(), [userID]);
  const corner = 10 * childX;
  return (
    <WhitePageFrame>
      <PageHeader title="REPORT_A_PROBLEM" secondLine={getPeerStore(userID).peerUsername} />
      <ReportIntroRow />
      <AnimatedBox
        type="INTERPOLATE_VERTICAL"
        duration={200}
        iterations={1}
        withShadow
        avoidKeyboard
        style={{
          width: 108 * unitX,
          height: 138 * unitY,
          alignItems: 'center',
          borderTopLeftRadius: corner,
          borderTopRightRadius: corner,
          backgroundColor: newHvColors.WHITE,
        }}
      >
        <ReportForm userID={userID} />
        <Spacer top={7 * unitY} />
        <ReportSubmitButton userID={userID} />
      </AnimatedBox>
    </WhitePageFrame>
  );
});
