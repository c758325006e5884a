import {DescriptionStatusEnum} from '../../config/enumerations';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getPersonalStore} from './PersonalStore';

const UNSETTLED: string[] = [DescriptionStatusEnum.PENDING, DescriptionStatusEnum.NONE];

/** Reads both descriptions and how their reviews ended. What the server leaves out stays, and so does a text that was handed in meanwhile. */
export async function editDescription() {
  const asked = getPersonalStore().myProfile;
  const reply = await PrivateAPIAdapter.getUpdatedDescription();
  if (reply?.status !== 'OK' || !reply.data) return;
  const {description, description_status, description_language, peerDescription, peerDescriptionStatus, peerDescriptionLanguage} =
    reply.data;
  const store = getPersonalStore();
  const keep = (group: 'description' | 'peerDescription', text?: string, status?: string, language?: string) => {
    const known = store.myProfile[group];
    if (known.text !== asked[group].text) return undefined;
    return store.editMyProfileLocally(group, '', {
      text: text ?? known.text,
      status: status ?? known.status,
      language: language ?? known.language,
    });
  };
  await keep('description', description, description_status, description_language);
  await keep('peerDescription', peerDescription, peerDescriptionStatus, peerDescriptionLanguage);
}

/** A review may have ended while the profile lay on this phone. */
export const editUnsettledDescription = async () => {
  const {isInSocial, myProfile} = getPersonalStore();
  const statuses = [myProfile.description.status, myProfile.peerDescription.status];
  if (isInSocial && statuses.some(status => UNSETTLED.includes(status))) await editDescription();
};
