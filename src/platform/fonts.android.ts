// The application carries its fonts: `app.config.ts` builds them in, so they are there from the first frame.
