/*
 * Turns the status numbers, rating levels and times of service cases into what the pages show.
 * Levels are looked up in a table, with a fallback for numbers it does not hold.
 */
import {
  iv_rating_1_poor,
  iv_rating_2_bad,
  iv_rating_3_normal,
  iv_rating_4_great,
  iv_rating_5_perfect,
} from 'app/assets/kovalo-premium/drawings'
import { formatLocalTime } from 'app/utils'
import type { CustomerHome } from './service'

/** A finished case is `FIRST_TIME` until the member has seen it, then `CONTINUE`. */
export const CustomerServiceStatus = { UNFINISHED: 1, FIRST_TIME: 2, CONTINUE: 3 } as const

/**
 * A missing status counts as unfinished, so a case number without a status keeps `isIdle` false.
 */
export const isFinished = (status?: number) =>
  status === CustomerServiceStatus.FIRST_TIME || status === CustomerServiceStatus.CONTINUE

/** Whether the member can request a call. */
export const isIdle = ({ specificNo, customerStatus }: CustomerHome) => !specificNo || isFinished(customerStatus)

const LEVELS: Record<number, { word: string; picture: string }> = {
  1: { word: 'Poor', picture: iv_rating_1_poor },
  2: { word: 'Bad', picture: iv_rating_2_bad },
  3: { word: 'Normal', picture: iv_rating_3_normal },
  4: { word: 'Great', picture: iv_rating_4_great },
}

/**
 * Level 5 has no entry in `LEVELS` and gets the fallback here, as its picture does below.
 */
export const getRatingLevelText = (level: number) => LEVELS[level]?.word ?? 'Perfect'
export const getRatingLevelImage = (level: number) => LEVELS[level]?.picture ?? iv_rating_5_perfect

export const caseTime = (time?: number) => formatLocalTime(time, 'DD MMM, YYYY, HH:mm')
