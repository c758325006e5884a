import type {FunctionComponent, ReactNode} from 'react';
import {ConversationText} from '../../chat/message/ConversationText';
import {AUTOMATED_MESSAGE_RESPONSES, EMAIL_REGEX, HALVIRAS_101_M_RESPONSES} from '../../config/constants';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getModalStore} from '../../shell/popups/ModalStore';
import {Button} from '../../ui/buttons/Button';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {toPlace} from '../conversation/kinds';
import {getMatchmakerConversation} from '../conversation/MatchmakerConversation';
import type {MatchmakerMessage} from '../conversation/MatchmakerMessage';

type Props = {message: MatchmakerMessage};

const getConversation = (message: MatchmakerMessage) => getMatchmakerConversation(toPlace(message));

/** The service asks one thing at a time; proposals can be answered side by side. */
const isBeingAnswered = (message: MatchmakerMessage) => {
  const {answering} = getConversation(message);
  return message.halvirasType === '101M' ? answering.includes(message.messageID) : answering.length > 0;
};

const Panel = withLiteObserverAndTheme<{children: ReactNode}>(function Panel({theme, children}) {
  const {unitX, childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{
        alignSelf: 'center',
        width: 99.1 * unitX,
        marginBottom: 4.4 * childY,
        padding: 4.4 * childX,
        gap: 4.4 * childY,
        borderRadius: 4.4 * childX,
        backgroundColor: newHvColors.LIGHT_GRAY,
      }}
    >
      {children}
    </FlexBox>
  );
});

const HIGHEST_TEXT = 100;

/** `place`: a text of its own, or a run within one. */
type WordsProps = {children: ReactNode; place?: 'text' | 'run' | 'address'};

const styles = {text: {alignSelf: 'stretch'}, run: {}, address: {textDecorationLine: 'underline'}} as const;

const Words = withLiteObserverAndTheme<WordsProps>(function Words({theme, children, place = 'text'}) {
  return (
    <ConversationText
      fontSize={4.4}
      fontFamily="REGULAR"
      textAlign="right"
      color={theme.newHvColors.NAVY}
      numberOfLines={place === 'text' ? HIGHEST_TEXT : undefined}
      shouldMapArabicChars={place !== 'address'}
      style={styles[place]}
    >
      {children}
    </ConversationText>
  );
});

type ChoiceProps = Props & {onAccept: () => void; onReject: () => void};

const AcceptOrReject = withLiteObserverAndTheme<ChoiceProps>(function AcceptOrReject({theme, message, onAccept, onReject}) {
  const isBusy = isBeingAnswered(message);
  return (
    <>
      <Button
        type="PRIMARY"
        PRIMARY={{subType: 'ACCEPT'}}
        size="NEW_MEDIUM"
        isEnabled={!isBusy}
        isLoading={isBusy}
        text={AppTranslations.get('ONE_O_ONE_M_ACCEPT_BUTTON')}
        onPress={onAccept}
      />
      <TouchableBox disabled={isBusy} onPress={() => onReject()}>
        <ThemedText fontSize={4.4} fontFamily="REGULAR" color={theme.newHvColors.PURPLE} style={{textDecorationLine: 'underline'}}>
          {AppTranslations.get('ONE_O_ONE_M_REJECT_BUTTON')}
        </ThemedText>
      </TouchableBox>
    </>
  );
});

type ResultProps = {text: TextKey; isAccepted: boolean; icon?: 'CHECK' | 'CLOSE'};

const Result = withLiteObserverAndTheme<ResultProps>(function Result({theme, text, isAccepted, icon = 'CHECK'}) {
  const {childX, newHvColors} = theme;
  const color = isAccepted ? newHvColors.GREEN : newHvColors.PINK;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{justifyContent: 'center', gap: 2.2 * childX}}>
      <ThemedText fontSize={4.4} fontFamily="SEMI-BOLD" color={color}>
        {AppTranslations.get(text)}
      </ThemedText>
      <Icon name={icon} size={6.6 * childX} color={color} reversed={false} />
    </FlexBox>
  );
});

const TermsMessageView = withLiteObserver<Props>(function TermsMessageView({message}) {
  const {ACCEPT, REJECT} = AUTOMATED_MESSAGE_RESPONSES.TERMS;
  const {response} = message;
  const answer = (value: number) => () => void getConversation(message).respondToAutomatedMessage(message, value);
  const isAccepted = response === ACCEPT;
  return (
    <Panel>
      <Words>{message.message}</Words>
      {response < 0 ? (
        <AcceptOrReject message={message} onAccept={answer(ACCEPT)} onReject={answer(REJECT)} />
      ) : (
        <Result text={isAccepted ? 'HALVIRAS_ACCEPTED' : 'HALVIRAS_REJECTED'} isAccepted={isAccepted} />
      )}
    </Panel>
  );
});

const {REGULAR, POLYGAMOUS, MISYAR} = AUTOMATED_MESSAGE_RESPONSES.MARRIAGE_TYPE;
const marriageTypes = [
  {text: 'HALVIRAS_OPTION_REGULAR', value: REGULAR},
  {text: 'HALVIRAS_OPTION_POLY', value: POLYGAMOUS},
  {text: 'HALVIRAS_OPTION_MISYAR', value: MISYAR},
] as const;

const MarriageTypeMessageView = withLiteObserver<Props>(function MarriageTypeMessageView({message}) {
  const isOpen = message.response < 0 && !isBeingAnswered(message);
  return (
    <Panel>
      <Words>{message.message}</Words>
      {marriageTypes.map(({text, value}) => (
        <Button
          key={value}
          type="SELECT"
          SELECT={{key: text, isSelected: message.response === value}}
          size="NEW_MEDIUM"
          isEnabled={isOpen}
          text={AppTranslations.get(text)}
          onPress={() => void getConversation(message).respondToAutomatedMessage(message, value)}
        />
      ))}
    </Panel>
  );
});

const AutomatedTextView = ({message}: Props) => (
  <Panel>
    <Words>{message.message}</Words>
  </Panel>
);

/** The address to write to stands out, exactly as it was sent. */
const PaymentMessageView = ({message}: Props) => {
  const address = EMAIL_REGEX.exec(message.message);
  if (!address) return <AutomatedTextView message={message} />;
  return (
    <Panel>
      <Words>
        <Words place="run">{message.message.slice(0, address.index)}</Words>
        <Words place="address">{address[0]}</Words>
        <Words place="run">{message.message.slice(address.index + address[0].length)}</Words>
      </Words>
    </Panel>
  );
};

/** A match that the matchmaker has found. */
const MatchProposalView = withLiteObserver<Props>(function MatchProposalView({message}) {
  const {ACCEPT, REJECT} = HALVIRAS_101_M_RESPONSES;
  const {response} = message;
  const answer = (value: number) => () => getConversation(message).respondToAutomatedMessage(message, value);
  const askToSkip = () =>
    getModalStore().openPopUp({
      modalType: 'ASK_AGAIN_MODAL',
      isClosable: true,
      ASK_AGAIN_MODAL_OPTIONS: {
        title: 'POP_UP_CLOSE_101M',
        modalImage: 'SAD_FACE',
        showDontShowAgainButton: false,
        acceptText: 'POP_UP_CANCEL',
        rejectText: 'POP_UP_SKIP',
        rejectAction: answer(REJECT),
      },
    });
  return (
    <Panel>
      <Words>{message.message}</Words>
      {response < 0 && <AcceptOrReject message={message} onAccept={answer(ACCEPT)} onReject={askToSkip} />}
      {response === REJECT && <Result text="ONE_O_ONE_M_REJECTED" isAccepted={false} icon="CLOSE" />}
      {response > REJECT && <Result text="ONE_O_ONE_M_ACCEPTED" isAccepted />}
    </Panel>
  );
});

const views: Record<string, FunctionComponent<Props>> = {
  TERMS: TermsMessageView,
  MARRIAGE_TYPE: MarriageTypeMessageView,
  PAYMENT: PaymentMessageView,
};

/** What the service says and asks by itself. */
export const AutomatedMessageView = ({message}: Props) => {
  const view = Object.hasOwn(views, message.subType) ? views[message.subType] : undefined;
  const View = message.halvirasType === '101M' ? MatchProposalView : (view ?? AutomatedTextView);
  return <View message={message} />;
};
