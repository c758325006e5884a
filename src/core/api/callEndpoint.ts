import {getCrashlyticsStore} from '../CrashlyticsStore';
import {reduce} from '../reduce';
import {APIPost, type APIRequest, type APIResponse} from './APIPost';
import type {Table} from './endpoints';

/** Sent without anybody waiting for them: too many calls are no news for the member then. */
const quietCalls = new Set([
  // At the start
  ...['checkDeviceBanned', 'checkActionVersionWithUserID', 'getAppFeatures', 'getDynamicLinks', 'checkIfDeviceIDLinked', 'logRequest'],
  ...['getGCCCountryCodes', 'getPersonalFullData', 'getI18n', 'verificationStatus', 'getUserEditAttributes'],
  ...['updateDeviceData', 'updateUserLogin', 'updateUserAppLanguage', 'updateUserDeviceInformation', 'updatePersonalDataOnAppInit'],
  ...['getAdActive', 'getIfRated', 'getUserIsHidingHisProfileFrom', 'createFirebaseToken', 'signOut'],
  // What a page or a row of a list loads by itself
  ...['getPeerAlbum', 'getPersonalAlbum', 'getPeerFullData', 'getUserOrPeerBlocked', 'checkUserActiveStatus', 'getReportStatus'],
  ...['getAllUserConversations', 'getUnseenConversations', 'getMessagesNewRouteWithLoadMore', 'getUpdatedDescription', 'getFavorites'],
  ...['getInboxSidedConversationsWithoutUserDataWithHasMore', 'getInboxNewConversationsWithoutUserData'],
  ...['getNotificationsWithoutUserDataWithHasMore', 'getMatchesUserIDWithHasMore', 'getViewersUserIDWithHasMore'],
  ...['hasUnSeenNotificationsNew', 'initializeQuizStates'],
  ...['getActiveHalviras', 'getOneOOneCUserConversations', 'getOneOOneMUserConversations', 'getOneOTwoConversations'],
  ...['getOneOOneCMessages', 'getOneOOneMMessages', 'getOneOTwoMessages'],
  // What the service is told by the way
  ...['setMessagesSeen', 'setConversationSeen', 'setAllNotificationsAsSeen', 'updateUserProfileFields', 'insertHalvirasEvents'],
  ...['setOneOOneCMessagesSeen', 'setOneOOneMMessagesSeen', 'setOneOTwoMessagesSeen'],
]);

/** Sends what a row of the endpoint tables says. Never rejects. */
export const callEndpoint = async (
  type: APIRequest['type'],
  name: string,
  {route, body, bypass, retry, once, refusalWhenDone, time, token, userID, context = name, report}: Table[string],
  input: unknown[],
): Promise<APIResponse | undefined> => {
  try {
    const param = body(...input);
    if (!param) return undefined;
    return await APIPost({
      url: route,
      param,
      type,
      withTime: !!time,
      shouldRetry: !once && (type === 'PRIVATE' || !!retry),
      shouldByPassChecks: !!bypass,
      isQuiet: quietCalls.has(name),
      refusalWhenDone,
      customUserID: userID?.(...input) ?? -1,
      customToken: token?.(...input) ?? '',
    });
  } catch (error) {
    const data = reduce(() => report?.(...input), {});
    if (context !== false) getCrashlyticsStore().logError(error, context, data);
    return undefined;
  }
};
