import { useRef, useState } from 'react'
import { type FaqSection, queryBusinessLoanFaq } from '../../api'

export function useBusinessLoanFaq() {
  const [faqData, setFaqData] = useState<FaqSection[]>([])
  const [isLoading, setIsLoading] = useState(false)
  const hasStarted = useRef(false)

  /** Loads once per screen, even if that fails. Never rejects. */
  const fetchFaqData = async () => {
    if (hasStarted.current) return
    hasStarted.current = true
    setIsLoading(true)
    const reply = await queryBusinessLoanFaq().catch(() => undefined)
    if (reply?.data) setFaqData(reply.data.faqSections ?? [])
    setIsLoading(false)
  }
  return { faqData, isLoading, fetchFaqData }
}
