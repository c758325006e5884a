import {PictureError} from './PictureError';
import type {CutPage, CutPicture, PictureSize} from './picturePicker';

/** The width in which the picture is cut, in pixels of the page. */
const WIDTH = 300;

const getStyle = ({ground, text, button, buttonText}: CutPage['colors']) => `
  dialog {box-sizing: border-box; max-width: 100%; max-height: 100%; padding: 10px; border: 0; border-radius: 16px; background: ${ground}}
  dialog * {box-sizing: border-box; font: 16px ReadexPro-Medium, sans-serif; color: ${text}; accent-color: ${button}}
  dialog h2 {margin: 0 0 12px; text-align: center}
  dialog div {overflow: auto; scrollbar-width: none; border-radius: 8px}
  dialog img {display: block; max-width: none}
  dialog input, dialog button {display: block; width: 100%; margin: 12px 0 0}
  dialog button {height: 46px; border: 1px solid ${button}; border-radius: 23px; background: none}
  dialog button[value=choose] {background: ${button}; color: ${buttonText}}`;

const load = async (source: Blob) => {
  const picture = Object.assign(document.createElement('img'), {src: URL.createObjectURL(source), alt: ''});
  try {
    await picture.decode();
  } catch (error) {
    URL.revokeObjectURL(picture.src);
    throw new PictureError('UNREADABLE', error);
  }
  return picture;
};

const draw = (picture: HTMLImageElement, area: HTMLElement, {width, height}: PictureSize): CutPicture => {
  const canvas = Object.assign(document.createElement('canvas'), {width, height});
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  // A JPEG has no transparent places.
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
  const scale = picture.naturalWidth / picture.width;
  const part = [area.scrollLeft, area.scrollTop, area.clientWidth, area.clientHeight].map(length => length * scale);
  context.drawImage(picture, ...(part as [number, number, number, number]), 0, 0, width, height);
  const path = canvas.toDataURL('image/jpeg', 0.9);
  return {path, data: path.slice(path.indexOf(',') + 1)};
};

/** A window of the size's shape, in which the browser itself moves the picture: by finger, wheel and keys, never past its edges. */
export const cutPicture = async (source: Blob, page: CutPage): Promise<CutPicture | undefined> => {
  const picture = await load(source);
  const {width, height, words, colors} = page;
  const dialog = Object.assign(document.createElement('dialog'), {ariaLabel: words.title});
  const title = Object.assign(document.createElement('h2'), {textContent: words.title});
  const form = Object.assign(document.createElement('form'), {method: 'dialog'});
  const area = Object.assign(document.createElement('div'), {tabIndex: 0, ariaLabel: words.title, role: 'group'});
  const zoom = Object.assign(document.createElement('input'), {
    type: 'range',
    min: '1',
    max: '4',
    step: '0.1',
    value: '1',
    ariaLabel: words.zoom,
  });
  const buttons = (['choose', 'cancel'] as const).map(value =>
    Object.assign(document.createElement('button'), {value, textContent: words[value]}),
  );

  const areaHeight = (WIDTH * height) / width;
  const fitted = Math.max(WIDTH, (areaHeight * picture.naturalWidth) / picture.naturalHeight);
  area.style.cssText = `width: ${WIDTH}px; height: ${areaHeight}px`;
  const resize = () => {
    const growth = (fitted * zoom.valueAsNumber) / picture.width;
    const [middle, centre] = [area.scrollLeft + WIDTH / 2, area.scrollTop + areaHeight / 2];
    picture.width = fitted * zoom.valueAsNumber;
    area.scrollTo(middle * growth - WIDTH / 2, centre * growth - areaHeight / 2);
  };
  zoom.oninput = resize;

  area.append(picture);
  form.append(title, area, zoom, ...buttons);
  dialog.append(Object.assign(document.createElement('style'), {textContent: getStyle(colors)}), form);
  document.body.append(dialog);
  dialog.showModal();
  picture.width = fitted;
  area.scrollTo((area.scrollWidth - WIDTH) / 2, (area.scrollHeight - areaHeight) / 2);

  return new Promise(resolve => {
    let result: CutPicture | undefined;
    // Once closed the dialog has lost its scroll place.
    form.onsubmit = ({submitter}) => {
      if (submitter === buttons[0]) result = draw(picture, area, page);
    };
    dialog.onclose = () => {
      dialog.remove();
      URL.revokeObjectURL(picture.src);
      resolve(result);
    };
  });
};
