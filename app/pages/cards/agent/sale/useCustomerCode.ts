import { SMS_BUSINESS_TYPE, SMS_TYPE } from 'app/constants'
import { dataOf, isVerdict, useLoad } from 'app/request'
import { useInterval } from 'app/utils'
import { useState } from 'react'
import { PHONE_PREFIX } from '../constants'
import { type CodeChannel, issueCard } from '../service'
import { localNumberOf } from './model'

const COUNTDOWN = 60_000
const businessType = SMS_BUSINESS_TYPE.ISSUE_CARD_TYPE

/** The data for one typed number. Another number starts with a new record, so that customers are never mixed up. */
interface Customer {
  phone: string
  code: string
  email?: string
  /** The channel of the last code. */
  channel?: number
  /** When another code can be requested. */
  waitEnds?: number
  isChecked?: boolean
}

function wordOfSending(channel: number, number: string, email = '') {
  if (channel === SMS_TYPE.SMS) return 'The customer will receive the verification code through SMS'
  if (channel === SMS_TYPE.VOICE) return `The customer will receive a verification code via a phone call on ${number}`
  if (channel === SMS_TYPE.EMAIL) return `The customer will receive the verification code via email on ${email}`
}

/** Verifies with a one-time code that a number belongs to the customer. */
export function useCustomerCode() {
  const [customer, setCustomer] = useState<Customer>({ phone: '', code: '' })
  const [hasEverSent, setHasEverSent] = useState(false)
  const [now, setNow] = useState(0)
  const { phone, code, waitEnds = 0 } = customer
  const number = localNumberOf(phone)
  const phoneNo = PHONE_PREFIX + number
  const secondsLeft = Math.max(Math.ceil((waitEnds - now) / 1000), 0)

  const channels = useLoad(() => issueCard.getVerificationChannel({ businessType, phoneNo }).then(dataOf), {
    key: phone,
    enabled: phone.length === 11,
  })
  useInterval(() => setNow(Date.now()), secondsLeft ? 1000 : null)

  const note = (news: Partial<Customer>) =>
    setCustomer(shown => (shown.phone === phone ? { ...shown, ...news } : shown))

  return {
    phone,
    number,
    phoneNo,
    code,
    channels,
    secondsLeft,
    hasEverSent,
    canCheck: customer.channel !== undefined && code.length === 4,
    setPhone: (text: string) => setCustomer(shown => (shown.phone === text ? shown : { phone: text, code: '' })),
    setCode: (text: string) => note({ code: text }),

    /** Resolves with the message for the agent. */
    async send({ type: channel = SMS_TYPE.VOICE, sender }: CodeChannel) {
      const email = sender || customer.email
      await issueCard
        .sendSmsForLoginOrRegister({
          businessType,
          codeCount: 4,
          phoneNo,
          voiceSms: channel,
          email,
          hideErrorToast: true,
        })
        .catch(error => {
          // The code may have been sent nevertheless: then the customer has it.
          if (!isVerdict(error)) note({ channel, email })
          throw error
        })
      const sentAt = Date.now()
      setHasEverSent(true)
      setNow(sentAt)
      note({ channel, email, waitEnds: sentAt + COUNTDOWN })
      return wordOfSending(channel, number, email)
    },

    /** Rejects for a wrong code. A code only works once, so a verified number is not checked again. */
    async check() {
      const { isChecked, channel = SMS_TYPE.SMS, email } = customer
      if (isChecked) return
      await issueCard.checkSms({ businessType, codeCount: 4, phoneNo, voiceSms: channel, email, smsCode: code })
      note({ isChecked: true })
    },
  }
}
