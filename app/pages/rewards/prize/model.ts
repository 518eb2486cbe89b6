/*
 * Turns values from the back-end into the texts and colours that the prize pages show, without
 * keeping state. splitDays holds the rule for long countdowns, which formatCountDown and the
 * bottom bar's ticking clock share. The tag and the button text of a draw both follow from its
 * state together with the member's.
 */
import { listWith } from 'app/request'
import { clockOf, digitsOnly, isValidHexColor } from 'app/utils'
import dayjs from 'dayjs'
import { type ConsolationReward, type Draw, LotteryStatus, MemberStatus, type PrizeHome } from './service'

/**
 * In seconds.
 */
const DAY = 86_400

/**
 * A missing or malformed colour gives the fallback, which is black unless the caller names
 * another.
 */
export const getSafeHexColor = (text: string | undefined, fallback = '#000000') =>
  isValidHexColor(text) ? text : fallback

/** From two days on, a countdown shows the days separately. Below that the clock shows all of it. */
export function splitDays(seconds: number) {
  // 172,799 s give 0 days, and the clock reads 47:59:59. 200,000 s give 2 days and a rest of
  // 27,200 s, which is 07:33:20.
  const days = seconds < 2 * DAY ? 0 : Math.floor(seconds / DAY)
  return { days, rest: seconds - days * DAY }
}

/** "25:01:01", "2 Days 00:00:00". */
export function formatCountDown(total: number) {
  if (total <= 0) return ''
  const { days, rest } = splitDays(total)
  const { hours, minutes, seconds } = clockOf(rest * 1000)
  return `${days ? `${days} Days ` : ''}${hours}:${minutes}:${seconds}`
}

/** The home's list of draws, also under another name. */
export const drawsIn = (home: PrizeHome): Draw[] | undefined => home.lotteryDTOList ?? listWith<Draw>(home, 'lotteryId')

const timeText = (label: string, time = 0) => `${label}: ${dayjs(time).format('DD MMM, YYYY, HH:mm')}`

/** The next important time for the member. */
export function timeTagOf({ lotteryStatus, memberStatus, lotteryStartTime, lotteryEndTime, lotteryDrawTime }: Draw) {
  // Comes first because the member's state does not matter before the opening.
  if (lotteryStatus === LotteryStatus.NotOpen) return timeText('Start time', lotteryStartTime)
  if (memberStatus === MemberStatus.Entered) return timeText('Draw time', lotteryDrawTime)
  // Past this line the member has not entered. Other states, such as a mere reminder on an open
  // draw, get no tag.
  if (memberStatus !== MemberStatus.NotEntered) return ''
  if (lotteryStatus === LotteryStatus.Open) return timeText('Deadline time', lotteryEndTime)
  return lotteryStatus === LotteryStatus.Closed ? timeText('Draw time', lotteryDrawTime) : ''
}

export function getStatusText({ lotteryStatus, memberStatus }: Draw) {
  if (lotteryStatus === LotteryStatus.NotOpen)
    return memberStatus === MemberStatus.Subscribed ? 'Subscribed' : 'Remind Me'
  // Everything but NotEntered reads "Awaiting Draw" here, a missing state included.
  if (lotteryStatus === LotteryStatus.Open) return memberStatus === MemberStatus.NotEntered ? 'Enter' : 'Awaiting Draw'
  // A closed draw needs no text, since its row on the home shows a notice in place of the button.
  return ''
}

export const extractAndConcatNumbers = digitsOnly

/**
 * "Airtime" with the amount "₦50" becomes "Airtime:₦50". Without an amount the colon goes too.
 */
export const selectionSentence = ({ content = '', amountContent }: ConsolationReward) =>
  `You've selected ${content}${amountContent ? `:${amountContent}` : ''} as your Consolation Reward`
