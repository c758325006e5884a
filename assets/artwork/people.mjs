// Half-length figures in a box 400 wide, the face around (200, 172); the clothes run down to `bottom`.
const tones = {
  fair: {skin: '#F6CDAA', shade: '#E3A67F', lips: '#C9536A', hair: '#3B2530'},
  olive: {skin: '#E9B48C', shade: '#CC8B62', lips: '#B2475B', hair: '#2B1B26'},
  brown: {skin: '#C98F66', shade: '#A66C47', lips: '#9A3B4C', hair: '#21141D'},
};

const oval = 'M200 106C166 106 149 130 149 164C149 208 174 242 200 242C226 242 251 208 251 164C251 130 234 106 200 106Z';

const features = ({shade, lips, hair}, isWoman) => `
  ${isWoman ? '<ellipse cx="169" cy="194" rx="12" ry="8" fill="#F2707F" opacity=".3"/><ellipse cx="231" cy="194" rx="12" ry="8" fill="#F2707F" opacity=".3"/>' : ''}
  <path d="${isWoman ? 'M166 149q11-8 23-4M211 145q12-4 23 4' : 'M165 149q12-9 25-3M210 146q13-6 25 3'}" stroke="${hair}" stroke-width="${isWoman ? 4 : 6}" stroke-linecap="round"/>
  <ellipse cx="179" cy="170" rx="7" ry="9" fill="#2B1B33"/><ellipse cx="221" cy="170" rx="7" ry="9" fill="#2B1B33"/>
  <circle cx="181.500" cy="166.500" r="2.700" fill="#fff"/><circle cx="223.500" cy="166.500" r="2.700" fill="#fff"/>
  ${isWoman ? '<path d="M168 165q5-7 12-7q6 0 9 4M232 165q-5-7-12-7q-6 0-9 4" stroke="#2B1B33" stroke-width="4" stroke-linecap="round"/>' : ''}
  <path d="M200 176q6 10-2 13" stroke="${shade}" stroke-width="4.500" stroke-linecap="round"/>
  <path d="M183 206q17 5 34 0q-3 17-17 17t-17-17Z" fill="${lips}"/><path d="M188 208.500q12 2.500 24 0q-1 5-12 5t-12-5Z" fill="#fff"/>`;

const shoulders = (bottom, fill) =>
  `<path d="M38 ${bottom}V396C42 330 92 304 156 284H244C308 304 358 330 362 396V${bottom}Z" fill="${fill}"/>`;

export function womanInHeadscarf({
  tone = 'fair',
  scarf = ['#A08BF8', '#6A50DC'],
  fold = '#4B33B4',
  coat = '#DCD2FC',
  trim = '',
  bottom = 440,
} = {}) {
  const look = tones[tone];
  const id = `scarf${scarf.join('').replaceAll('#', '')}`;
  return `<linearGradient id="${id}" x1=".2" y1="0" x2=".7" y2="1"><stop stop-color="${scarf[0]}"/><stop offset="1" stop-color="${scarf[1]}"/></linearGradient>
  ${shoulders(bottom, coat)}
  <path d="M92 ${bottom}V402M308 ${bottom}V402" stroke="#2A1F6B" stroke-opacity=".12" stroke-width="6" stroke-linecap="round"/>
  <path d="M200 70C138 70 116 116 119 172C121 218 110 250 92 292C130 350 270 350 308 292C290 250 279 218 281 172C284 116 262 70 200 70Z" fill="url(#${id})"/>
  <path d="M200 92C160 92 138 122 139 166C140 214 168 252 200 252C232 252 260 214 261 166C262 122 240 92 200 92Z" fill="${fold}" opacity=".55"/>
  <path d="${oval}" fill="${look.skin}"/>
  <path d="M149 156C150 126 168 106 200 106C232 106 250 126 251 156C240 128 222 120 200 120C178 120 160 128 149 156Z" fill="${fold}" opacity=".85"/>
  ${features(look, true)}
  <path d="M126 200C148 262 232 276 274 192C284 236 298 262 310 296C282 362 154 372 90 297C108 266 122 238 126 200Z" fill="url(#${id})"/>
  <path d="M133 208C150 262 232 276 272 196M122 262C164 312 246 306 290 246M112 300C160 342 240 338 298 290" stroke="${fold}" stroke-opacity=".5" stroke-width="5" stroke-linecap="round"/>
  ${trim ? `<path d="M94 300C154 372 282 362 310 296" stroke="${trim}" stroke-width="7" stroke-linecap="round"/><path d="M200 352V${bottom}" stroke="${trim}" stroke-width="7"/>` : ''}`;
}

export const womanOfTheGulf = (options = {}) =>
  womanInHeadscarf({tone: 'olive', scarf: ['#4A4068', '#221A3A'], fold: '#130D26', coat: '#2D2448', trim: '#F7B11B', ...options});

const manHead = (look, beard = look.hair) => `
  <path d="M174 214H226V290C226 306 174 306 174 290Z" fill="${look.shade}"/>
  <circle cx="149" cy="176" r="14" fill="${look.skin}"/><circle cx="251" cy="176" r="14" fill="${look.skin}"/>
  <path d="${oval}" fill="${look.skin}"/>
  <path d="M149 168C151 184 156 192 167 197C180 191 190 196 200 196C210 196 220 191 233 197C244 192 249 184 251 168C256 216 234 254 200 254C166 254 144 216 149 168Z" fill="${beard}"/>
  ${features(look, false)}`;

export function manInSuit({tone = 'fair', suit = ['#3D5488', '#1F2F57'], bottom = 440} = {}) {
  const look = tones[tone];
  return `<linearGradient id="suit${tone}" x2="0" y2="1"><stop stop-color="${suit[0]}"/><stop offset="1" stop-color="${suit[1]}"/></linearGradient>
  ${shoulders(bottom, `url(#suit${tone})`)}
  <path d="M160 282L200 ${Math.min(bottom, 430)}L240 282Z" fill="#fff"/>
  <path d="M156 282L136 318L160 334L150 350L200 ${Math.min(bottom, 436)}M244 282L264 318L240 334L250 350L200 ${Math.min(bottom, 436)}" stroke="#fff" stroke-opacity=".28" stroke-width="5" stroke-linejoin="round"/>
  ${manHead(look)}
  <path d="M172 268L200 306L158 312L152 280ZM228 268L200 306L242 312L248 280Z" fill="#fff"/><path d="M172 268L200 306L158 312M228 268L200 306L242 312" stroke="#C6BFEB" stroke-width="4" stroke-linejoin="round"/>
  <path d="M145 170C124 98 164 62 214 66C264 68 278 116 255 170C253 148 247 134 237 125C208 134 182 129 166 117C155 128 147 148 145 170Z" fill="${look.hair}"/>
  <path d="M176 86C196 76 224 78 240 96" stroke="#fff" stroke-opacity=".18" stroke-width="8" stroke-linecap="round"/>`;
}

export function manWithFullBeard({tone = 'olive', bottom = 440} = {}) {
  const look = tones[tone];
  const beard = '#4A2E22';
  return `<linearGradient id="robe" x2="0" y2="1"><stop stop-color="#FFFFFF"/><stop offset="1" stop-color="#DFD9F3"/></linearGradient>
  <linearGradient id="cap" x2="0" y2="1"><stop stop-color="#FFFFFF"/><stop offset="1" stop-color="#E1DAF5"/></linearGradient>
  ${shoulders(bottom, 'url(#robe)')}
  <path d="M166 282C186 300 214 300 234 282L240 306C214 322 186 322 160 306Z" fill="#fff" stroke="#C6BFEB" stroke-width="4" stroke-linejoin="round"/>
  ${manHead({...look, hair: beard})}
  <path d="M147 158C147 186 156 196 170 200Q200 186 230 200C244 196 253 186 253 158C262 214 252 262 226 288Q200 312 174 288C148 262 138 214 147 158Z" fill="${beard}"/>
  <path d="M182 206q18 5 36 0q-4 15-18 15t-18-15Z" fill="${look.lips}"/>
  <path d="M172 240q4 24 14 38M200 238v46M228 240q-4 24-14 38" stroke="#6B4637" stroke-width="4" stroke-linecap="round"/>
  <path d="M144 138C140 82 162 62 200 62C238 62 260 82 256 138C222 124 178 124 144 138Z" fill="url(#cap)" stroke="#BDB2E6" stroke-width="5" stroke-linejoin="round"/>
  <path d="M146 118C180 106 220 106 254 118" stroke="#C6BFEB" stroke-width="5" stroke-linecap="round" stroke-dasharray="1 11"/>`;
}

const youngFace = ({skin, shade, lips, hair}) => `<circle cx="137" cy="184" r="14" fill="${skin}"/><circle cx="263" cy="184" r="14" fill="${skin}"/>
  <path d="M200 96C156 96 136 132 136 172C136 216 166 242 200 242C234 242 264 216 264 172C264 132 244 96 200 96Z" fill="${skin}"/>
  <ellipse cx="160" cy="206" rx="14" ry="9" fill="#F2707F" opacity=".35"/><ellipse cx="240" cy="206" rx="14" ry="9" fill="#F2707F" opacity=".35"/>
  <path d="M162 156q11-7 21-3M217 153q10-4 21 3" stroke="${hair}" stroke-width="5" stroke-linecap="round"/>
  <ellipse cx="174" cy="181" rx="9" ry="11" fill="#2B1B33"/><ellipse cx="226" cy="181" rx="9" ry="11" fill="#2B1B33"/>
  <circle cx="177.500" cy="176.500" r="3.500" fill="#fff"/><circle cx="229.500" cy="176.500" r="3.500" fill="#fff"/>
  <path d="M196 194q4 4 8 0" stroke="${shade}" stroke-width="4.500" stroke-linecap="round"/>
  <path d="M182 210q18 5 36 0q-4 18-18 18t-18-18Z" fill="${lips}"/><path d="M187 212.500q13 2.500 26 0q-1 5-13 5t-13-5Z" fill="#fff"/>`;

export function boy({tone = 'fair', shirt = ['#6BEBE2', '#18B3AA'], bottom = 440} = {}) {
  const look = tones[tone];
  return `<linearGradient id="shirt" x2="0" y2="1"><stop stop-color="${shirt[0]}"/><stop offset="1" stop-color="${shirt[1]}"/></linearGradient>
  <path d="M84 ${bottom}V386C88 326 130 298 170 282H230C270 298 312 326 316 386V${bottom}Z" fill="url(#shirt)"/>
  <path d="M176 220H224V282C224 304 176 304 176 282Z" fill="${look.shade}"/>
  <path d="M164 284C176 314 224 314 236 284" stroke="#fff" stroke-width="9" stroke-linecap="round"/>
  ${youngFace(look)}
  <path d="M135 176C116 96 158 58 206 62C262 64 284 108 265 176C262 150 254 136 242 126C216 138 182 136 164 120C148 134 140 152 135 176Z" fill="${look.hair}"/>`;
}

/** Wrapped in a blanket; 256 wide and high. */
export const baby = () => `<linearGradient id="blanket" x2=".4" y2="1"><stop stop-color="#C9F5F1"/><stop offset="1" stop-color="#7FDDD5"/></linearGradient>
  <path d="M128 14C70 14 44 58 46 108C48 152 58 178 66 204C74 232 96 246 128 246C160 246 182 232 190 204C198 178 208 152 210 108C212 58 186 14 128 14Z" fill="url(#blanket)"/>
  <path d="M128 30C84 30 64 66 64 106C64 148 92 172 128 172C164 172 192 148 192 106C192 66 172 30 128 30Z" fill="#3FB5AC" opacity=".45"/>
  <g transform="translate(-28 -42) scale(.78)">${youngFace({...tones.fair, hair: '#8A5A3C'})}<path d="M196 98C182 112 186 130 202 130C214 130 216 116 206 114" stroke="#8A5A3C" stroke-width="7" stroke-linecap="round"/></g>
  <path d="M58 168C84 200 130 208 196 150C206 176 200 206 190 218C150 226 92 214 58 168Z" fill="#5CCBC2"/>
  <path d="M58 168C92 214 150 226 190 218" stroke="#fff" stroke-opacity=".6" stroke-width="5" stroke-linecap="round"/>`;

const headcloth = `<g fill="url(#cloth)">
  <path d="M156 118C138 150 150 196 146 232C142 276 150 322 128 372C104 388 74 372 66 344C104 282 106 214 119 140Z"/>
  <path d="M244 118C262 150 250 196 254 232C258 276 250 322 272 372C296 388 326 372 334 344C296 282 294 214 281 140Z"/>
  <path d="M119 156C112 92 150 58 200 58C250 58 288 92 281 156C262 126 232 116 200 116C168 116 138 126 119 156Z"/></g>`;

export function manOfTheGulf({tone = 'olive', bottom = 440} = {}) {
  const look = tones[tone];
  return `<linearGradient id="thobe" x2="0" y2="1"><stop stop-color="#FFFFFF"/><stop offset="1" stop-color="#DFD9F3"/></linearGradient>
  <linearGradient id="cloth" x2=".4" y2="1"><stop stop-color="#FFFFFF"/><stop offset="1" stop-color="#E8E3F8"/></linearGradient>
  ${shoulders(bottom, 'url(#thobe)')}
  <path d="M200 306V${bottom}" stroke="#C6BFEB" stroke-width="5"/><circle cx="212" cy="340" r="5" fill="#A79CDB"/><circle cx="212" cy="376" r="5" fill="#A79CDB"/>
  <path d="M128 140C112 190 118 240 84 306C70 334 86 352 120 352L120 300L280 300L280 352C314 352 330 334 316 306C282 240 288 190 272 140Z" fill="#CFC7EC"/>
  ${manHead(look)}
  <path d="M166 282C186 300 214 300 234 282L240 306C214 322 186 322 160 306Z" fill="#fff" stroke="#C6BFEB" stroke-width="4" stroke-linejoin="round"/>
  <g stroke="#BDB2E6" stroke-width="7" stroke-linejoin="round">${headcloth}</g>${headcloth}
  <path d="M131 124C154 94 246 94 269 124" stroke="#1D1530" stroke-width="12" stroke-linecap="round"/>
  <path d="M134 107C158 78 242 78 266 107" stroke="#2D2344" stroke-width="12" stroke-linecap="round"/>`;
}

/** The application's own matchmaker: the member's contact in every picture of the service. */
export const matchmaker = ({withHeadset = false, withPin = true, bottom = 440} = {}) =>
  `${womanInHeadscarf({bottom})}
  ${withPin ? '<g transform="translate(262 372) scale(.42)"><path fill="#FF62A5" d="M0 44C-30 24-50 4-50-17C-50-34-38-45-24-45C-13-45-5-39 0-30C5-39 13-45 24-45C38-45 50-34 50-17C50 4 30 24 0 44Z"/></g>' : ''}
  ${
    withHeadset
      ? `<path d="M122 168C116 96 152 58 200 58C248 58 284 96 278 168" stroke="#15A79E" stroke-width="13" stroke-linecap="round"/>
  <rect x="102" y="150" width="34" height="58" rx="16" fill="#2CD0C6"/><rect x="264" y="150" width="34" height="58" rx="16" fill="#2CD0C6"/>
  <path d="M280 206C278 236 258 246 234 242" stroke="#15A79E" stroke-width="8" stroke-linecap="round"/><circle cx="230" cy="241" r="10" fill="#0D1F3C"/>`
      : ''
  }`;
