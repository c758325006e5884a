/*
 * Lets a member choose how to verify the account, after asking the server for the current status.
 * The refresh starts when the page opens and raises a flag in the auth store; the overlay and the
 * title follow that flag. With the emailOnly parameter the page serves to confirm an address
 * alone.
 */
import {useEffect} from 'react';
import {soon} from '../../core/soon';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {FlexBox} from '../../ui/layout/FlexBox';
import {WhitePageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getAuthStore} from '../AuthStore';
import {FormHeading} from '../forms/FormHeading';
import {VerificationMethods} from './VerificationMethods';

/** A silent server doesn't hold the member: the page then goes by what this phone knows. */
const LONGEST_REFRESH = 5000;

/**
 * With isReady set at the start, the overlay hangs on isGettingFromServer alone, which goes down
 * when the server answers or after 5 seconds.
 */
const refresh = async () => {
  const store = getAuthStore();
  store.setIsReady(true);
  store.setIsGettingFromServer(true);
  await soon(store.checkUserVerificationStatus(false), undefined, LONGEST_REFRESH);
  store.setIsGettingFromServer(false);
};

const VerificationTitle = withLiteObserverAndTheme<{emailOnly: boolean}>(function VerificationTitle({theme, emailOnly}) {
  const {isUserVerified, isGettingFromServer} = getAuthStore();
  // The title waits for the refresh, so a status from before isn't announced as final. With
  // emailOnly it stays a request even for a verified member, who may still have an address to
  // confirm.
  const isDone = isUserVerified && !isGettingFromServer && !emailOnly;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 99 * theme.unitX, height: 41 * theme.unitY}}>
      <FormHeading titleCode={isDone ? 'USER_ALREADY_VERIFIED' : 'ACTIVATE_ACCOUNT_TO_CONTINUE'} subtitleCode="AUTH_PRIVACY_TEXT" />
    </FlexBox>
  );
});

type Props = {route: {params?: {emailOnly?: boolean}}};

/** The ways to prove who one is. Each leads on to its provider, and from there to the main tabs. */
export const Verification = withLiteObserverAndTheme<Props>(function Verification({theme, route}) {
  const {unitX, unitY, newHvColors, getHvHeaderSize} = theme;
  const emailOnly = route.params?.emailOnly ?? false;
  const {isReady, isGettingFromServer} = getAuthStore();
  // The void keeps the promise from being returned, as React takes what an effect returns for its
  // cleanup.
  useEffect(() => void refresh(), []);
  return (
    <WhitePageFrame>
      <PageHeader title="VERIFY_ACCOUNT" />
      <FlexBox
        fDirection="column"
        fAlign="center"
        style={{width: 108 * unitX, height: 192 * unitY - getHvHeaderSize('SOCIAL'), backgroundColor: newHvColors.BACKGROUND}}
      >
        <Spacer top={4.5 * unitY} />
        <VerificationTitle emailOnly={emailOnly} />
        <Spacer top={9 * unitY} />
        <VerificationMethods emailOnly={emailOnly} />
      </FlexBox>
      <LoadingOverlay show={!isReady || isGettingFromServer} below="SOCIAL" />
    </WhitePageFrame>
  );
});
