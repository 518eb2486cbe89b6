import { staticFile } from 'app/constants'
import { lightTheme } from 'app/themes'

export const PRIZE_TRANS_TYPE = 'au'

// UNCONFIRMED(host): the flow under which the PIN is asked for automatic entry.
export const AUTO_ENTER_FLOW_CODE = 'KOVA_PRIZE_AUTO_ENTER'

/** Refusals of a reminder. */
export const DRAW_HAS_CHANGED = '10200055'
export const PREMIUM_ONLY = '10200056'

// UNCONFIRMED(operations): the addresses.
export const DEFAULT_WINNING_PICTURE = staticFile('kovaPrize/winning-prize-280x340.png')
export const NOT_WON_BADGE = staticFile('kovaPrize/not-won-gift.png')
export const PREMIUM_BADGE = staticFile('kovaPrize/premium-label.png')

const { colors } = lightTheme

export const BUTTON_COLORS = {
  PRIMARY: colors.colorPrimary,
  PREMIUM: '#F5C670',
  PRIMARY_DISABLE: colors.colorPrimaryDisabled,
  PREMIUM_DISABLE: '#DBD3BE',
  PREMIUM_TEXT_DISABLE: '#8E8779',
  TEXT_WHITE: colors.colorTextWhite,
  TEXT_MAIN: colors.colorTextMain,
}
