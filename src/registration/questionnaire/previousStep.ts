import {StateEnum} from '../../config/enumerations';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getDescriptionStore} from '../description/DescriptionStore';
import {getPreSocialStore} from './PreSocialStore';

/** The keyboard goes first. From the editor of a description the way back leads to the choice between both. */
export const onPreviousPressedFromDescription = () => {
  const {descriptionState, setDescriptionState} = getDescriptionStore();
  getKeyBoardStore().hideKeyboard();
  if (descriptionState === 'CHOOSE_STATE') void onPreviousPress();
  else setDescriptionState('CHOOSE_STATE');
};

/** One question back. Its answer is still there. */
export const onPreviousPress = async () => {
  const {order = 0, state = StateEnum.build_profile, level = 0} = getPreSocialStore().presocialQuestion ?? {};
  await getPreSocialStore().setQuestion({questionOrder: order - 1, type: 'PREVIOUS', state, level, data: {}});
};
