/*
 * Gives the offer landing the addresses of its static pictures, some with a light and a dark
 * version.
 */
import { staticFile } from 'app/constants'

// UNCONFIRMED(operations): the pictures of this file.

const themed = (name: string) => ({
  LIGHT: staticFile(`business-loan/landing/${name}.png`),
  DARK: staticFile(`business-loan/landing/${name}-dark.png`),
})

/**
 * Looked up by "LIGHT" or "DARK", the keys the page state hook derives from the theme, so they
 * must keep these names.
 */
export const BACKGROUND_IMAGES = themed('offer-background')
export const ICONS_IMAGES = themed('offer-icons')
export const TITLE_IMAGES = staticFile('business-loan/landing/offer-title.png')
export const HERO_IMAGES = staticFile('business-loan/landing/offer-hero.png')

export const PAGE_ICON_CONSTATNS = {
  CONFIRM_LIMIT: themed('step-limit'),
  VERIFY_IDENTITY: themed('step-identity'),
  GET_MONEY: themed('step-money'),
}
