/**
 * Turns question payloads of several shapes into one, which the drawer can draw and submit. Each
 * field is looked up under a list of known names, and the first one with a value wins, so the
 * order of the names matters. Ids and codes become strings, with a place-based fallback such as
 * q_0 or opt_2 when none is present. questionsToAsk is the entry point: it normalizes, drops
 * questions without options, puts letters before the labels, and falls back to the built-in
 * questions when nothing is left.
 */
export interface AssessmentQuestion {
  id: string
  questionCode: string
  title: string
  description?: unknown
  options: { id: string; optionCode: string; label: string }[]
}

/** The first of these fields that is neither missing nor null. */
const firstOf = (record: unknown, ...fields: string[]) =>
  fields.map(field => (record as Record<string, unknown> | undefined)?.[field]).find(value => value != null)

/**
 * Turns anything that is not an array into an empty list, so a malformed question ends up without
 * options instead of throwing.
 */
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

/** The back-end has used many formats for its questions. Returns an empty list for an unknown one. */
export const normalizeAssessmentQuestionsPayload = (payload: unknown): AssessmentQuestion[] =>
  listOf(Array.isArray(payload) ? payload : firstOf(payload, 'questions', 'list')).map((question, index) => {
    // Serves as React key and as the code sent back with the answer. Options look up the two
    // separately: { optionId: 7, code: "x" } has the id "7" but submits "x".
    const id = String(firstOf(question, 'questionCode', 'questionId', 'id', 'code') ?? `q_${index}`)
    return {
      id,
      questionCode: id,
      title: String(firstOf(question, 'questionTitle', 'title', 'question', 'name') ?? ''),
      description: firstOf(question, 'questionDesc', 'subtitle', 'description', 'subTitle'),
      options: listOf(firstOf(question, 'options', 'choices')).map((option, place) => ({
        id: String(firstOf(option, 'optionId', 'id', 'code', 'value') ?? `opt_${place}`),
        optionCode: String(firstOf(option, 'code', 'optionCode', 'value', 'optionId', 'id') ?? `opt_${place}`),
        label: String(firstOf(option, 'label', 'text', 'title', 'optionText', 'name') ?? ''),
      })),
    }
  })

/**
 * Index 0 gives "A. ", 25 gives "Z. ", and from 26 on it continues with numbers, so 26 gives "27.
 * ".
 */
export const formatAssessmentOptionLabel = (index: number, label: string) =>
  `${index >= 0 && index <= 25 ? String.fromCharCode(65 + index) : index + 1}. ${label}`

/**
 * The keys of labels are the codes that get submitted, and their order is the order on screen. A
 * key that is a plain integer, such as "6", would move to the front, as JavaScript lists those
 * first.
 */
const builtIn = (id: string, title: string, description: string, labels: Record<string, string>) => ({
  id,
  questionCode: id,
  title,
  description,
  options: Object.entries(labels).map(([code, label]) => ({ id: code, optionCode: code, label })),
})

export const MOCK_ASSESSMENT_QUESTIONS: AssessmentQuestion[] = [
  builtIn('q1', 'Physical Address?', 'Select your primary business location.', {
    a: 'A. Fixed Store',
    b: 'B. Mobile Stall (Market stall or kiosk)',
    c: 'C. No Fixed Address',
  }),
  builtIn('q2', 'How long have you been in business?', 'Choose the option that best describes your operation.', {
    lt6: 'A. Less than 6 months',
    '6to24': 'B. 6–24 months',
    gt24: 'C. More than 2 years',
  }),
  builtIn('q3', 'Monthly business turnover?', 'Approximate range in the last 3 months.', {
    s: 'A. Under ₦500k',
    m: 'B. ₦500k – ₦5M',
    l: 'C. Above ₦5M',
  }),
]

/** The server's questions with their letters. Leaves out those without options, which could never be answered. */
export function questionsToAsk(payload: unknown) {
  const questions = normalizeAssessmentQuestionsPayload(payload).filter(({ options }) => options.length)
  // Returned as they are, because their labels already carry letters. Lettering them too would
  // give "A. A. Fixed Store".
  if (!questions.length) return MOCK_ASSESSMENT_QUESTIONS
  return questions.map(question => ({
    ...question,
    options: question.options.map((option, index) => ({
      ...option,
      label: formatAssessmentOptionLabel(index, option.label),
    })),
  }))
}
