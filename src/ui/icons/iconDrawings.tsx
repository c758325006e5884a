import type {ComponentType} from 'react';
import Svg, {Path} from 'react-native-svg';
import {Vt7Image} from '../pictures/Vt7Image';
import {vt7Images} from '../pictures/vt7Images';
import {CONTACT_US_MESSAGES_SVG} from '../vector/CONTACT_US_MESSAGES_SVG';
import {EMPTY_BELL} from '../vector/EMPTY_BELL';
import {EMPTY_FAVORITE} from '../vector/EMPTY_FAVORITE';
import {EMPTY_HALVIRAS} from '../vector/EMPTY_HALVIRAS';
import {EMPTY_HALVIRAS_CONVERSATIONS} from '../vector/EMPTY_HALVIRAS_CONVERSATIONS';
import {EMPTY_INBOX_NEW} from '../vector/EMPTY_INBOX_NEW';
import {EMPTY_INBOX_SIDED} from '../vector/EMPTY_INBOX_SIDED';
import {EMPTY_MATCHES} from '../vector/EMPTY_MATCHES';
import {EMPTY_REVEAL} from '../vector/EMPTY_REVEAL';
import {EMPTY_VIEWER} from '../vector/EMPTY_VIEWER';
import {HOURGLASS_PENDING_DESCRIPTION_SVG} from '../vector/HOURGLASS_PENDING_DESCRIPTION_SVG';
import {HOURGLASS_PENDING_IMAGE_SVG} from '../vector/HOURGLASS_PENDING_IMAGE_SVG';
import {LOST_CONNECTION_SVG} from '../vector/LOST_CONNECTION_SVG';
import {NOT_VERIFIED_SVG} from '../vector/NOT_VERIFIED_SVG';
import {ONBOARDING_NOTIFICATION_SVG} from '../vector/ONBOARDING_NOTIFICATION_SVG';
import {OTP_LOCK_SVG} from '../vector/OTP_LOCK_SVG';
import {REJECTED_DESCRIPTION_SVG} from '../vector/REJECTED_DESCRIPTION_SVG';
import {REJECTED_IMAGE_SVG} from '../vector/REJECTED_IMAGE_SVG';
import {UNDER_MAINTENANCE_SVG} from '../vector/UNDER_MAINTENANCE_SVG';
import {UPDATE_REQUIRED_SVG} from '../vector/UPDATE_REQUIRED_SVG';
import {WRONG_DATE_AND_TIME_SVG} from '../vector/WRONG_DATE_AND_TIME_SVG';
import type {IconName} from './iconNames';
import {iconPaths} from './iconPaths';
import {ownIcons} from './ownIcons';

type IconDrawingProps = {color: string; width: number; height: number};
type IconDrawing = ComponentType<IconDrawingProps>;

const drawOutline = (outline: string): IconDrawing =>
  function OutlineIcon({color, width, height}) {
    return (
      <Svg width={width} height={height} viewBox="0 0 256 256">
        <Path d={outline} fill={color} />
      </Svg>
    );
  };

const drawLines = ({lines, filled}: {lines?: string; filled?: string}): IconDrawing =>
  function LineIcon({color, width, height}) {
    return (
      <Svg width={width} height={height} viewBox="0 0 256 256" fill="none">
        {lines && <Path d={lines} stroke={color} strokeWidth={16} strokeLinecap="round" strokeLinejoin="round" />}
        {filled && <Path d={filled} fill={color} />}
      </Svg>
    );
  };

const drawAll = <Name extends string, Source>(sources: Record<Name, Source>, draw: (source: Source) => IconDrawing) =>
  Object.fromEntries(Object.entries(sources).map(([name, source]) => [name, draw(source as Source)])) as Record<Name, IconDrawing>;

const roundedRectangle = (left: number, top: number, right: number, bottom: number, radius: number) =>
  `M${left + radius} ${top}H${right - radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}V${bottom - radius}` +
  `a${radius} ${radius} 0 0 1 ${-radius} ${radius}H${left + radius}a${radius} ${radius} 0 0 1 ${-radius} ${-radius}` +
  `V${top + radius}a${radius} ${radius} 0 0 1 ${radius} ${-radius}Z`;

const PAUSE_BARS =
  roundedRectangle(5.25, 4.25, 10.75, 19.75, 1.35) +
  'M6.75 5.75H9.25V18.25H6.75Z' +
  roundedRectangle(13.25, 4.25, 18.75, 19.75, 1.35) +
  'M14.75 5.75H17.25V18.25H14.75Z';

export const PAUSE_SVG: IconDrawing = ({color, width}) => (
  <Svg width={width} height={width} viewBox="0 0 24 24" fill="none">
    <Path d={PAUSE_BARS} fill={color} fillRule="evenodd" />
  </Svg>
);

export const HALVIRA_WEBP: IconDrawing = ({width}) => (
  <Vt7Image source={vt7Images.PopupHalvirasHeader} style={{width, height: width}} resizeMode="contain" />
);

export const iconDrawings: Record<IconName, IconDrawing> = {
  ...drawAll(iconPaths, drawOutline),
  ...drawAll(ownIcons, drawLines),
  PAUSE: PAUSE_SVG,
  HALVIRA: HALVIRA_WEBP,
  UPDATE_REQUIRED: UPDATE_REQUIRED_SVG,
  UNDER_MAINTENANCE: UNDER_MAINTENANCE_SVG,
  LOST_CONNECTION: LOST_CONNECTION_SVG,
  WRONG_DATE_AND_TIME: WRONG_DATE_AND_TIME_SVG,
  EMPTY_BELL,
  EMPTY_VIEWER,
  EMPTY_REVEAL,
  EMPTY_FAVORITE,
  EMPTY_INBOX_SIDED,
  EMPTY_INBOX_NEW,
  EMPTY_HALVIRAS_CONVERSATIONS,
  EMPTY_MATCHES,
  EMPTY_HALVIRAS,
  CONTACT_US_MESSAGES: CONTACT_US_MESSAGES_SVG,
  OTP_LOCK: OTP_LOCK_SVG,
  HOURGLASS_PENDING_IMAGE_SVG,
  HOURGLASS_PENDING_DESCRIPTION_SVG,
  REJECTED_IMAGE_SVG,
  REJECTED_DESCRIPTION_SVG,
  NOT_VERIFIED_SVG,
  ONBOARDING_NOTIFICATION: ONBOARDING_NOTIFICATION_SVG,
};
