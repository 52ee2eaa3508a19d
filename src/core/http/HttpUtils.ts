export const HttpUtils = {
  /** Adds parameters to an address without a query. */
  appendParams(url: string, params?: object | null): string {
    const pairs = Object.entries(params ?? {})
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`);
    return pairs.length > 0 ? `${url}?${pairs.join("&")}` : url;
  },

  /** Files stay files: a browser's, or the record by which a phone names one. */
  objectToFormData(fields: unknown): FormData {
    if (fields instanceof FormData) return fields;
    const form = new FormData();
    for (const [name, value] of Object.entries(fields ?? {})) form.append(name, value);
    return form;
  },
};
