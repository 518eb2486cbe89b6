/*
 * Turns a number and a text into a link and hands it to the phone through Linking. Both open
 * functions first ask what the phone can open, then choose between an app link, a web page and a
 * toast; the Business one can fall back on openWhatsApp, and sendMessage goes through it too. They
 * share one isLoading and one error, so a later call overwrites what an earlier one left.
 */
import { Toast } from 'design-kit'
import { useState } from 'react'
import { Linking } from 'react-native'

interface WhatsAppChat {
  phoneNumber?: string
  message?: string
}
export interface WhatsAppOptions extends WhatsAppChat {
  /** Open WhatsApp's web page when the app is missing. */
  useWebFallback?: boolean
}

const NOT_INSTALLED = 'WhatsApp is not installed on this device'
const BUSINESS_NOT_INSTALLED = 'WhatsApp Business is not installed on this device'
const FAILED = 'Failed to open WhatsApp'
const BUSINESS_FAILED = 'Failed to open WhatsApp Business'

/** Some phones answer only for one of these forms. */
const PROBES = ['whatsapp://', 'whatsapp://send', 'whatsapp://send?text=']
const BUSINESS_SCHEME = 'whatsapp-business://'

/**
 * Keeps digits and plus signs: "+234 803-164" becomes "+234803164".
 */
const cleanNumber = (phoneNumber: string) => phoneNumber.replace(/[^\d+]/g, '')

function appLink(scheme: string, { phoneNumber, message }: WhatsAppChat) {
  const parameters = [
    phoneNumber && `phone=${cleanNumber(phoneNumber)}`,
    message && `text=${encodeURIComponent(message)}`,
  ].filter(Boolean)
  return parameters.length ? `${scheme}send?${parameters.join('&')}` : scheme
}

function webLink({ phoneNumber, message }: WhatsAppChat) {
  // Without a number the text is left out too.
  if (!phoneNumber) return 'https://web.whatsapp.com'
  return `https://wa.me/${cleanNumber(phoneNumber)}${message ? `?text=${encodeURIComponent(message)}` : ''}`
}

/**
 * A question that fails counts as a no, so the next probe is still tried.
 */
const canOpen = (link: string) => Linking.canOpenURL(link).catch(() => false)

async function checkWhatsAppInstalled() {
  for (const link of PROBES) if (await canOpen(link)) return true
  return false
}

const checkWhatsAppBusinessInstalled = () => canOpen(BUSINESS_SCHEME)

/**
 * Depends only on the two setters, which React keeps the same, so one set of functions serves
 * every render.
 */
function createOperations(setIsLoading: (isLoading: boolean) => void, setError: (error?: string) => void) {
  async function openWhatsApp(options: WhatsAppOptions = {}) {
    const { useWebFallback = false } = options
    setIsLoading(true)
    setError(undefined)
    try {
      if (await checkWhatsAppInstalled()) await Linking.openURL(appLink(PROBES[0], options))
      else {
        // A missing app does not reject: callers learn of it from error.
        setError(NOT_INSTALLED)
        if (useWebFallback) await Linking.openURL(webLink(options)).catch(() => {})
        else Toast.middle({ content: NOT_INSTALLED })
      }
    } catch (failure) {
      // A thrown value that is no Error, or has an empty message, becomes FAILED.
      const message = (failure instanceof Error && failure.message) || FAILED
      setError(message)
      const refuse = () => {
        throw new Error(message)
      }
      if (!useWebFallback || message.includes('not installed')) refuse()
      // If the web page fails too, the caller gets the first failure's message.
      await Linking.openURL(webLink(options)).catch(refuse)
    } finally {
      setIsLoading(false)
    }
  }

  // With neither app present it opens the web page unless useWebFallback is false, whereas
  // openWhatsApp needs it to be true.
  async function openWhatsAppBusiness(options: WhatsAppOptions = {}) {
    setIsLoading(true)
    setError(undefined)
    try {
      const link = appLink(BUSINESS_SCHEME, options)
      if (await Linking.canOpenURL(link)) await Linking.openURL(link)
      else if (await checkWhatsAppInstalled()) await openWhatsApp(options)
      else if (options.useWebFallback !== false) await Linking.openURL(webLink(options))
      else Toast.middle({ content: BUSINESS_NOT_INSTALLED })
    } catch {
      setError(BUSINESS_FAILED)
      // openWhatsApp clears the error just set, so a retry that opens the app leaves none.
      await openWhatsApp(options).catch(() => {
        throw new Error(BUSINESS_FAILED)
      })
    } finally {
      setIsLoading(false)
    }
  }

  async function sendMessage(phoneNumber: string, message: string) {
    if (!phoneNumber) throw new Error('Phone number is required')
    await openWhatsApp({ phoneNumber, message, useWebFallback: true })
  }

  return { openWhatsApp, openWhatsAppBusiness, checkWhatsAppInstalled, checkWhatsAppBusinessInstalled, sendMessage }
}

/** Opens chats in WhatsApp or WhatsApp Business. The functions are stable, so effects may depend on them. */
export function useWhatsApp() {
  const [isLoading, setIsLoading] = useState(false)
  const [error, setError] = useState<string>()
  const [operations] = useState(() => createOperations(setIsLoading, setError))
  return { ...operations, isLoading, error }
}
