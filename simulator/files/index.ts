import { HttpResponse, http } from 'msw'
import { draw } from './drawing'

const isPicture = (request: Request) =>
  /\.(png|jpe?g|gif|webp|svg)$/i.test(new URL(request.url).pathname) ||
  /^image\//.test(request.headers.get('accept') ?? '')

/** The static-file host, and all other hosts from which screens load pictures. */
export const files = [
  http.get(
    ({ request }) => new URL(request.url).origin !== location.origin && isPicture(request),
    ({ request }) => new HttpResponse(draw(request.url), { headers: { 'content-type': 'image/svg+xml' } }),
  ),
]
