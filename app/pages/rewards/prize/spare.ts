import { subscribeKovaPrizeLottery } from './service'

/** The same, but the request layer reports a refusal. */
export const lotterySubscribe = (lotteryId: string) => subscribeKovaPrizeLottery(lotteryId, false)
