import {isDefinedString} from '../../core/checks';
import {type PopupText, PopupTranslations} from '../../i18n/PopupTranslations';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {useCoverName} from './Cover';
import {getModalStore} from './ModalStore';

type Props = {
  titleKey?: PopupText;
  bodyTextKey?: PopupText;
  /** Stands in the title where that leaves room for it. */
  titleTextKeyExtraData?: string;
  /** "BANNED" sets the title off from the body. */
  modalType: string;
  isTwoButtons?: boolean;
};

const getTitle = (key?: PopupText, extraData?: string) => {
  if (!isDefinedString(key)) return '';
  return isDefinedString(extraData) ? PopupTranslations.getWithExtraData(key, extraData) : PopupTranslations.get(key);
};

export const PopUpText = withLiteObserverAndTheme<Props>(function PopUpText({
  theme,
  titleKey,
  bodyTextKey,
  titleTextKeyExtraData,
  modalType,
  isTwoButtons = false,
}) {
  const {childX, childY, newHvColors} = theme;
  const title = getTitle(titleKey, titleTextKeyExtraData);
  const body = isDefinedString(bodyTextKey) ? PopupTranslations.get(bodyTextKey) : '';
  const isTall = isTwoButtons && !getModalStore().modalAskAgainShowDontShowAgainButton;
  const height = (isTall ? 90 : 80) * childY;
  const text = {fontSize: 5, textAlign: 'center', color: newHvColors.NAVY} as const;
  return (
    <FlexBox
      id={useCoverName()}
      fDirection="column"
      fAlign="center"
      style={{width: 79 * childX, height, maxHeight: height, justifyContent: 'center'}}
    >
      {modalType === 'BANNED' ? (
        <>
          <ThemedText {...text} fontFamily="BOLD" numberOfLines={2}>
            {title}
          </ThemedText>
          <Spacer top={6.6 * childY} />
          <ThemedText {...text} fontFamily="REGULAR" numberOfLines={10}>
            {body}
          </ThemedText>
        </>
      ) : (
        <ThemedText {...text} fontFamily="REGULAR" numberOfLines={12}>
          {title && body ? `${title} \n ${body}` : title || body}
        </ThemedText>
      )}
    </FlexBox>
  );
});
