import type { Commands } from '../commands'
import { BASE_URL } from '../facts'
import { signedHeaders } from '../headers'

export interface HostRequest {
  key?: string
  method?: string
  path?: string
  url?: string
  /** JSON text. */
  body?: string
}

/** Requests that the host sends for the layer. They reach the same back-end. */
export async function send({ method = 'get', path, url = `${BASE_URL}${path}`, body }: HostRequest, headers = {}) {
  const isPost = method.toLowerCase() === 'post'
  const reply = await fetch(url, {
    method: isPost ? 'POST' : 'GET',
    headers: { ...JSON.parse(signedHeaders(body)), ...headers },
    body: isPost ? body : undefined,
  })
  return reply.json()
}

export const commands: Commands = { 'request/fetch': send }
