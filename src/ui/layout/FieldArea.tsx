import type {ReactNode} from 'react';
import {View} from 'react-native';
import {getKeyBoardStore} from '../keyboard/KeyBoardStore';
import {withLiteObserverAndTheme} from '../theme/observers';
import {FlexBox} from './FlexBox';

/**
 * What a page holds above buttons that the keyboard lifts. The height is in rows.
 * While there is less room than the content needs, its upper end hides, so that the last field stays in sight.
 */
export const FieldArea = withLiteObserverAndTheme<{height: number; children: ReactNode}>(function FieldArea({theme, height, children}) {
  const {unitX, unitY} = theme;
  const {isKeyboardOpen, keyBoardExtraBottom} = getKeyBoardStore();
  const room = height * unitY - keyBoardExtraBottom;
  return (
    <View style={{width: 108 * unitX, height: height * unitY, overflow: isKeyboardOpen ? 'hidden' : 'visible'}}>
      <View style={{height: room, justifyContent: 'flex-end'}}>
        <FlexBox fDirection="column" fAlign="center" style={{minHeight: room}}>
          {children}
        </FlexBox>
      </View>
    </View>
  );
});
