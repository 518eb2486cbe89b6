import AsyncStorage from '@react-native-async-storage/async-storage'
import { fromJson } from 'app/utils/data/readers'

/** What a full phone could not store, until the app ends: texts, and null for a text that could not be removed. */
const unstored = new Map<string, string | null>()

/** The phone's key-value storage of texts: null where nothing is stored, undefined where the storage fails. */
export async function readText(key: string): Promise<string | null | undefined> {
  try {
    return unstored.has(key) ? unstored.get(key) : await AsyncStorage.getItem(key)
  } catch {
    return undefined
  }
}

/** Never rejects; resolves with true if the phone has stored the text. If not, it lasts until the app ends. */
export async function writeText(key: string, text: string): Promise<boolean> {
  try {
    await AsyncStorage.setItem(key, text)
    unstored.delete(key)
    return true
  } catch {
    unstored.set(key, text)
    return false
  }
}

export async function removeText(key: string): Promise<boolean> {
  try {
    await AsyncStorage.removeItem(key)
    unstored.delete(key)
    return true
  } catch {
    unstored.set(key, null)
    return false
  }
}

/** A value that was stored as JSON text; undefined when there is none or it cannot be read. */
export const readJson = async <T>(key: string) => (fromJson(await readText(key)) ?? undefined) as T | undefined

export const writeJson = (key: string, value: unknown) => writeText(key, JSON.stringify(value))

interface StoredRecord<T> {
  data: T
  /** In ms since the epoch; null for ever. */
  expiresAt: number | null
}

/** Keeps a record for `expires` ms, or for ever. */
export const save = ({ key, data, expires = null }: { key: string; data: unknown; expires?: number | null }) =>
  writeJson(key, { data, expiresAt: expires === null ? null : Date.now() + expires })

/** Resolves with the record that `save` has kept. Rejects when there is none or it has expired. */
export async function load<T>({ key }: { key: string; autoSync?: boolean; syncInBackground?: boolean }): Promise<T> {
  const record = await readJson<StoredRecord<T>>(key)
  if (record?.data === undefined) throw new Error(`Nothing is saved under ${key}`)
  if (record.expiresAt !== null && !(record.expiresAt > Date.now())) throw new Error(`${key} has expired`)
  return record.data
}
