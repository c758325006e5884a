import {StateEnum} from '../../config/enumerations';
import {getPreSocialStore} from './PreSocial';

/** One question back. Its answer is still there. */
export const onPreviousPress = async () => {
  const {order = 0, state = StateEnum.build_profile, level = 0} = getPreSocialStore().presocialQuestion ?? {};
  await getPreSocialStore().setQuestion({questionOrder: order - 1, type: 'PREVIOUS', state, level, data: {}});
};
