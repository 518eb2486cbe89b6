/** Less strict than `emailValidator` of the utilities, on purpose. */
export const validateEmail = (text: unknown) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(String(text))

export const validateBVN = (text: unknown) => /^\d{11}$/.test(String(text))

/** The server's error for a field: in "<name>ErrorText", in "<name>Error", or in `fieldErrorTextInfos`. */
export function extractFieldError(apiData?: object | null, fieldName?: string, fieldNames?: Record<string, string>) {
  if (!apiData || !fieldName) return null
  const record = apiData as Record<string, unknown>
  const names = [fieldNames?.[fieldName] || fieldName, fieldName]
  const own = ['ErrorText', 'Error'].flatMap(suffix => names.map(name => record[name + suffix])).find(Boolean)
  if (own) return String(own)
  if (!Array.isArray(record.fieldErrorTextInfos)) return null
  const listed: { errorText?: string } | undefined = record.fieldErrorTextInfos.find(info =>
    names.includes(info?.fieldName),
  )
  return listed?.errorText || null
}
