/** The premium look is the same in both themes. */
export const COLORS = {
  page: '#161616',
  /** For the top of a page. */
  glow: '#4A3A22',
  box: '#242221',
  gold: '#F5C670',
  lightGold: '#FFF2D7',
  brown: '#5E3E1F',
  border: '#A49078',
  white: '#FFFFFF',
  black: '#000000',
  /** For texts beside a heading and below a title. */
  muted: '#BFAF9D',
  /** For longer texts on a dark box. */
  grey: '#AFA99C',
  /** For light dialogs, their text and their second button. */
  panel: '#F1EBDC',
  panelText: '#6D685E',
  panelMuted: '#DBD3BE',
} as const

export const BENEFIT_STATUS = { OPEN: 1, LOCKED: 3 } as const

export const TASK_STATUS = { RUNNING: 1, REACHED: 2, MISSED: 3 } as const

/** Sent instead of an amount that the back-end has not calculated yet. */
export const EVALUATING = -1

/** The keys in the host's storage, for each member. */
export const STORED = {
  homeData: 'KovaloPremiumHomeData',
  homeConfig: 'KovaloPremiumHomeConfig',
  homeConfigTime: 'KovaloPremiumHomeConfigTime',
  trial: 'KovaloTrialPremiumHomeData',
} as const

// UNCONFIRMED(host): the names under which it holds the two opening animations.
export const ANIMATIONS = { home: 'kovalo_premium_opening', trial: 'kovalo_premium_trial_opening' } as const

export const DEFAULT_AVATAR = 'kovaloAppIcon/qb_level_person_avatar.png'
